export { TabView } from './TabView';
export type { TabBarProps, TabRoute, TabState, TabViewProps } from './types';
