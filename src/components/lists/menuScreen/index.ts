export { bgAdvance, bgSimple } from './images';
export { type MenuEntry, MenuScreen } from './MenuScreen';
