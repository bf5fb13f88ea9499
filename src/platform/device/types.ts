/** What the phone says of itself. */
export interface Device {
  /** "android" or "ios"; a browser counts as "android". */
  os: 'android' | 'ios';
  model(): Promise<string>;
  brand(): Promise<string>;
}
