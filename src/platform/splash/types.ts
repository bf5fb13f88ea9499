/** The launch screen: it stays until the first screen can be drawn. */
export interface Splash {
  hide(): void;
}
