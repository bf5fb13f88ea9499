/** A light tick under the finger, where the browser can give one. */
export function hapticTick(): void {
  navigator.vibrate?.(10);
}
