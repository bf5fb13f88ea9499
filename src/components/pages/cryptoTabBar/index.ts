export { CryptoTabPage } from './CryptoTabPage';
export { InnerTabBar } from './InnerTabBar';
export { cryptoTabStyles, itemTabWidth, TabBarLabel } from './TabBarLabel';
