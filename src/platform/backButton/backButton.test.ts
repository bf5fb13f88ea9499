import type { OnBack } from './types';

const mockScreens = { name: '', canGoBack: false, goBack: jest.fn() };
jest.mock('../../navigation/navigationRef', () => ({
  getCurrentRoute: () => mockScreens,
  navigationRef: { isReady: () => true, canGoBack: () => mockScreens.canGoBack, goBack: () => mockScreens.goBack() },
}));
beforeEach(() => mockScreens.goBack.mockClear());

/** A page with its history: `back()` is the browser's button. */
function openPage() {
  const listeners = new Map<string, () => void>();
  const page = { entries: 1, isLeft: false };
  Object.assign(globalThis, {
    addEventListener: (name: string, listener: () => void) => listeners.set(name, listener),
    removeEventListener: (name: string) => listeners.delete(name),
    history: {
      pushState: () => {
        page.entries += 1;
      },
      back: () => {
        page.isLeft = true;
      },
    },
  });
  let onBack: OnBack | undefined;
  jest.isolateModules(() => {
    // The browser's own file: these tests run as on a phone.
    onBack = require('./index.ts').onBack;
  });
  listeners.get('pointerdown')?.();
  const back = () => {
    page.entries -= 1;
    listeners.get('popstate')?.();
  };
  return { page, back, onBack: onBack as OnBack };
}

test('what was opened last is closed first, then screens, then the page', () => {
  Object.assign(mockScreens, { name: 'SECURITY', canGoBack: true });
  const { page, back, onBack } = openPage();
  const closed: string[] = [];
  const open = (name: string) => {
    const forget = onBack(() => {
      closed.push(name);
      forget();
      return true;
    });
  };
  open('sheet');
  open('alert');
  back();
  back();
  expect(closed).toEqual(['alert', 'sheet']);
  expect(mockScreens.goBack).not.toHaveBeenCalled();
  back();
  expect(mockScreens.goBack).toHaveBeenCalledTimes(1);
  expect(page).toEqual({ entries: 2, isLeft: false });
  Object.assign(mockScreens, { name: 'MAIN', canGoBack: false });
  back();
  expect(page.isLeft).toBe(true);
});

test('the way back does not lead past the lock', () => {
  Object.assign(mockScreens, { name: 'LOCK_SCREEN', canGoBack: true });
  const { page, back } = openPage();
  back();
  expect(mockScreens.goBack).not.toHaveBeenCalled();
  expect(page.isLeft).toBe(false);
});
