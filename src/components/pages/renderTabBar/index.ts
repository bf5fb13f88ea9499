export { RenderTabBar as default, RenderTabBar, type RenderTabBarProps, WIDTH_TAB_ITEM } from './RenderTabBar';
