import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let reduced = false;
let watching = false;
const listeners = new Set<() => void>();

function learn(value: boolean) {
  if (value === reduced) return;
  reduced = value;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  if (!watching) {
    watching = true;
    AccessibilityInfo.isReduceMotionEnabled().then(learn, () => {});
    AccessibilityInfo.addEventListener('reduceMotionChanged', learn);
  }
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Whether the system asks applications for less motion. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => reduced);
