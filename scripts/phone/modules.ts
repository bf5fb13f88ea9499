import { randomFillSync } from 'node:crypto';

type Members = Record<string, unknown>;

/** Whatever nobody relies on: it can be called, waited for and extended, and does nothing. */
const quiet = (name: string) => (name.endsWith('Async') ? async () => undefined : function nothing() {});

/** The native modules of a phone, of which these members have to do something. */
const phoneOf = (known: Record<string, Members>) => {
  const module = (own: Members) =>
    new Proxy(own, {
      has: () => true,
      get: (_, name) => (typeof name === 'symbol' || name === 'then' || name in own ? own[String(name)] : quiet(name)),
    });
  return new Proxy(known, { get: (_, name) => (typeof name === 'string' ? module(known[name] ?? {}) : undefined) });
};

const constants = (values: object): Members => ({ getConstants: () => values });

function storage(): Members {
  const kept = new Map<string, string>();
  type Done = (error: null, found?: unknown) => void;
  return {
    multiGet: (keys: string[], done: Done) => {
      const found = keys.map((key) => [key, kept.get(key) ?? null]);
      done(null, found);
    },
    multiSet: (pairs: [string, string][], done: Done) => {
      for (const [key, text] of pairs) kept.set(key, text);
      done(null);
    },
    multiRemove: (keys: string[], done: Done) => {
      for (const key of keys) kept.delete(key);
      done(null);
    },
  };
}

const window = { width: 390, height: 844, scale: 3, fontScale: 1, densityDpi: 480 };

/** What React Native asks for, and the packages that are made for it. */
export const modules = () =>
  phoneOf({
    AppState: constants({ initialAppState: 'active' }),
    DeviceInfo: constants({
      Dimensions: { window, screen: window, windowPhysicalPixels: window, screenPhysicalPixels: window },
    }),
    EXDevLauncher: { manifestString: undefined },
    I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true }),
    NativeAnimatedModule: {
      // Everything that moves is there at once.
      startAnimatingNode: (
        _id: number,
        _node: number,
        { toValue = 1 }: { toValue?: number },
        end: (how: object) => void,
      ) => setTimeout(() => end({ finished: true, value: toValue })),
    },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run: (deadline: object) => void) =>
        setTimeout(() => run({ didTimeout: false, timeRemaining: () => 50 })),
      cancelIdleCallback: clearTimeout,
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: () => performance.now() },
    NativeRNFBTurboApp: constants({
      FIREBASE_RAW_JSON: '{}',
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
    }),
    // Nobody has started it in this build: Android ends the application that asks it for something all the same.
    OneSignal: {
      addNotificationClickListener() {
        throw new Error('The push service was asked before it was started.');
      },
    },
    PlatformConstants: constants({ osVersion: '18', interfaceIdiom: 'phone', Version: 35 }),
    PlatformLocalStorage: storage(),
    ReactNativeBlobUtil: { ...constants({ CacheDir: '/cache' }), unlink: (_path: string, done: () => void) => done() },
    RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }) },
    RNGoogleSignin: constants({}),
    SourceCode: constants({ scriptURL: 'file:///main.jsbundle' }),
    StatusBarManager: constants({ HEIGHT: 24 }),
  });

class NativeResponse {
  answer?: Response;
  get status() {
    return this.answer?.status;
  }
  get statusText() {
    return this.answer?.statusText;
  }
  text() {
    return this.answer?.text();
  }
  addListener() {}
}

/** What Expo's packages ask for. Each request goes to this backend, whichever host it names. */
export function expoModules(backend: string) {
  const secrets = new Map<string, string>();
  class NativeRequest {
    private readonly control = new AbortController();
    constructor(private readonly response: NativeResponse) {}
    async start(url: string, { method, headers }: RequestInit, body: Uint8Array | null) {
      const { pathname, search } = new URL(url);
      const { signal } = this.control;
      this.response.answer = await fetch(new URL(pathname + search, backend), {
        method,
        headers,
        body,
        signal,
      } as RequestInit);
    }
    cancel() {
      this.control.abort();
    }
  }
  return phoneOf({
    ExpoCrypto: { getRandomValues: randomFillSync },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (secret: string, key: string) => void secrets.set(key, secret),
    },
    ExpoUpdates: { isEnabled: false, manifestString: undefined },
  });
}
