import { createContext, runInContext } from 'node:vm';
import { expoModules, modules } from './modules.ts';
import { Screen } from './screen.ts';

interface Task {
  run?: (isLate: boolean) => unknown;
}

/** React works whenever nothing else is to be done, and each time to the end. */
const scheduler = {
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_scheduleCallback(_priority: number, run: Task['run']): Task {
    const task: Task = { run };
    setImmediate(() => task.run?.(false));
    return task;
  },
  unstable_cancelCallback(task: Task) {
    task.run = undefined;
  },
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => undefined,
  unstable_now: () => performance.now(),
};

class Emitter {
  addListener() {
    return { remove: () => undefined };
  }
}

export interface Start {
  /** The application's script, and the file that it lies in. */
  text: string;
  file: string;
  /** The name under which the native projects ask for it. */
  name: string;
  backend: string;
  /** Hears each error and each warning. */
  complain: (...words: unknown[]) => void;
}

/** Starts the application as a phone does, and gives the screen. */
export function startPhone({ text, file, name, backend, complain }: Start): Screen {
  const screen = new Screen();
  const native = modules();
  const callable = new Map<string, () => { runApplication(name: string, start: object): void }>();
  const phone = createContext({
    console: { log() {}, info() {}, debug() {}, warn: complain, error: complain },
    ...{ setTimeout, clearTimeout, setInterval, clearInterval, queueMicrotask },
    requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    ...{ performance, TextEncoder, atob, btoa },
    HermesInternal: { hasPromise: () => true, hasToStringTag: () => true, enablePromiseRejectionTracker() {} },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, find: never) => callable.set(name, find),
    __turboModuleProxy: (name: string) => native[name],
    nativeModuleProxy: native,
    nativeRuntimeScheduler: scheduler,
    nativeFabricUIManager: screen.manager,
    __nativeComponentRegistry__hasComponent: () => true,
    expo: {
      modules: expoModules(backend),
      ...{ EventEmitter: Emitter, NativeModule: Emitter, SharedObject: Emitter, SharedRef: Emitter },
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  });
  runInContext('global = self = globalThis', phone);
  runInContext(text, phone, { filename: file });
  callable.get('AppRegistry')?.().runApplication(name, { rootTag: 1, initialProps: {}, fabric: true });
  return screen;
}
