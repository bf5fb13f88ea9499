export { CryptoTabFigures, CryptoTabHead } from './CryptoTabHead';
export { CryptoTabPage } from './CryptoTabPage';
export { InnerTabBar } from './InnerTabBar';
export { NoCards } from './NoCards';
export { cryptoTabStyles, itemTabWidth, TabBarLabel } from './TabBarLabel';
