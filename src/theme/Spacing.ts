import { Platform } from 'react-native';

/** Distances that every screen shares, in layout points. */
export const Spacing = {
  /** Side inset of screens. */
  MainHorizontal: 20,
  MainVertical: 15,
  /** Top corners of sheets and cards. */
  MainBorderRadius: 30,
  heightHeaderBar: Platform.OS === 'android' ? 80 : 65,
};
/** The back button, and what stands beside it. */
export const heightHeaderButton = 40;
export const { MainHorizontal, MainVertical, MainBorderRadius, heightHeaderBar } = Spacing;
