/*
 * Runs the layout helpers as if on different devices and compares the heights they give. Each case
 * goes through hold, which puts a platform, a window and the insets in place. The helpers ask for
 * these at each call, so the module is loaded once and still answers for every phone.
 */
import { Dimensions, Platform } from 'react-native';
import * as layout from './layout';

jest.mock('react-native-safe-area-context', () => ({ initialWindowMetrics: { insets: { top: 0, bottom: 0 } } }));
/**
 * This is the very object that layout reads, so insets set on it later are seen there.
 */
const { initialWindowMetrics } = jest.requireMock('react-native-safe-area-context');

interface Phone {
  os: 'ios' | 'android' | 'web';
  isPad?: boolean;
  height: number;
  width?: number;
  /** Of the system's bars. */
  top?: number;
  bottom?: number;
}

function hold({ os, isPad = false, height, width = 390, top = 0, bottom = 0 }: Phone) {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Platform as { isPad: boolean }, 'isPad', 'get').mockReturnValue(isPad);
  // The window and the screen get the same height, whichever is asked for.
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
  initialWindowMetrics.insets = { top, bottom };
}

// This doesn't reach the insets, which are a plain assignment: hold writes both anew, zero where a
// case names none.
afterEach(() => jest.restoreAllMocks());

// The iPad and the browser share the 844 of a notched phone and must still not count as one. With
// Android's bars, the space below is 15 + 48 = 63.
test.each<[string, Phone, number[]]>([
  ['a phone with a notch', { os: 'ios', height: 844 }, [44, 0, 34]],
  ['the same on its side', { os: 'ios', height: 390, width: 844 }, [44, 0, 34]],
  ['a newer one, by its safe area', { os: 'ios', height: 852, top: 59 }, [44, 0, 34]],
  ['an older iPhone', { os: 'ios', height: 667, top: 20 }, [20, 20, 15]],
  ['an iPad', { os: 'ios', isPad: true, height: 844, top: 24 }, [20, 20, 15]],
  ['Android with bars', { os: 'android', height: 800, top: 24, bottom: 48 }, [24, 10, 63]],
  ['Android without bars', { os: 'android', height: 800 }, [10, 10, 15]],
  ['a browser', { os: 'web', height: 844 }, [20, 0, 15]],
])('%s: status bar, its spacing, space below', (_, phone, [statusBar, spacing, below]) => {
  hold(phone);
  expect([layout.getHeightStatusBar(), layout.getSpacingStatusBar(), layout.getHeightBottomSpace()]).toEqual([
    statusBar,
    spacing,
    below,
  ]);
});

test('the usable height of an Android window leaves the bars out', () => {
  hold({ os: 'android', height: 800, top: 24, bottom: 48 });
  expect(layout.getDimensions()).toMatchObject({ width: 390, height: 728 });
});
