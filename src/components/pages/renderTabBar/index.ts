export { RenderTabBar as default, RenderTabBar, type RenderTabBarProps } from './RenderTabBar';
