import { Dimensions, Platform, type ScaledSize, useWindowDimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { heightHeaderBar, heightHeaderButton, MainVertical } from './Spacing';

/** Heights of the system's own bars on Android, in layout points. */
export interface SystemBars {
  realWindowHeight: number;
  statusBarHeight: number;
  softMenuBarHeight: number;
  softMenuBarEnabled: boolean;
  smartBarHeight: number;
}

function systemBars(): SystemBars {
  const screen = Dimensions.get('screen').height;
  const insets = initialWindowMetrics?.insets;
  const softMenuBarHeight = insets?.bottom ?? 0;
  return {
    realWindowHeight: screen,
    statusBarHeight: insets?.top ?? 0,
    softMenuBarHeight,
    softMenuBarEnabled: softMenuBarHeight > 0,
    smartBarHeight: 0,
  };
}

function usable(window: ScaledSize): ScaledSize {
  if (Platform.OS !== 'android') return { ...window };
  const bars = systemBars();
  return { ...window, height: bars.realWindowHeight - bars.statusBarHeight - bars.softMenuBarHeight };
}

/** The usable window, as a copy that callers may change. */
export const getDimensions = () => usable(Dimensions.get('window'));

/** The same for components: they are drawn anew when the window turns or changes its size. */
export const useDimensions = () => usable(useWindowDimensions());

/** Letters of twice their size leave so little room that what stands beside something goes below it. */
export function useNarrow() {
  // A browser makes its window narrower for them, a phone tells by how much they have grown.
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < 280;
}

const wrapping = { flexWrap: 'wrap', rowGap: 4 } as const;

/** For a row of texts: with such letters, what finds no room beside the others goes below and stays as large as they are. */
export const useWrapping = () => (useNarrow() ? wrapping : undefined);

const notchedSizes = [780, 812, 844, 896, 926];

export function isIPhoneXorAbove(): boolean {
  if (Platform.OS !== 'ios' || Platform.isPad || Platform.isTV) return false;
  const { width, height } = getDimensions();
  return notchedSizes.includes(height) || notchedSizes.includes(width) || (initialWindowMetrics?.insets.top ?? 0) > 20;
}

/** The space that screens leave at the top. */
export function getSpacingStatusBar(): number {
  if (isIPhoneXorAbove() || Platform.OS === 'web') return 0;
  return Platform.OS === 'android' ? 10 : 20;
}

export function getHeightStatusBar(): number {
  if (isIPhoneXorAbove()) return 44;
  return Platform.OS === 'android' ? systemBars().statusBarHeight || 10 : 20;
}

/** The space at the top of a page that rises over another one: only in a browser does it fill the window. */
export const getModalSpacing = () => (Platform.OS === 'web' ? getHeightStatusBar() : 0);

/** Above the controls of a large header. In a browser they stand where those of a one-row bar do. */
export const getHeaderSpacing = () =>
  Platform.OS === 'web' ? (heightHeaderBar - heightHeaderButton) / 2 : getSpacingStatusBar() + 20;

export function getSmartBarHeight(): number {
  if (Platform.OS !== 'android') return 0;
  const bars = systemBars();
  return MainVertical + (bars.softMenuBarEnabled ? bars.softMenuBarHeight : bars.smartBarHeight);
}

/** The space that screens leave at the bottom. */
export function getHeightBottomSpace(): number {
  if (isIPhoneXorAbove()) return 34;
  return Platform.OS === 'android' ? getSmartBarHeight() : MainVertical;
}
