/** Tells whoever has subscribed, until they leave by what they were given for it. */
export function signal<Told extends unknown[] = []>() {
  const listeners = new Set<(...told: Told) => void>();
  return {
    subscribe(listener: (...told: Told) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    tell(...told: Told) {
      for (const listener of listeners) listener(...told);
    },
  };
}
