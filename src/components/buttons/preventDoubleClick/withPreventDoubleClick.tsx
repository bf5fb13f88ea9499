import { type ComponentType, useRef } from 'react';

const wait = 300;

/** Only the first press of a burst counts: each press starts the wait again, also one that is dropped. */
export function useSinglePress(onPress: (() => void) | undefined) {
  const last = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const now = performance.now();
    const isFirst = now - last.current >= wait;
    last.current = now;
    if (isFirst) onPress?.();
  };
}

/** `Component` with an `onPress` that a burst of taps calls once. */
export function withPreventDoubleClick<Props extends { onPress?: unknown }>(Component: ComponentType<Props>) {
  return function PreventDoubleClick(props: Omit<Props, 'onPress'> & { onPress?: () => void }) {
    const press = useSinglePress(props.onPress);
    return <Component {...(props as unknown as Props)} onPress={press} />;
  };
}
