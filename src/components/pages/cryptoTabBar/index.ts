export { cryptoTabStyles, itemTabWidth, TabBarLabel } from './TabBarLabel';
