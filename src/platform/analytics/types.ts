/** Usage events and crash reports. Each call can fail: whoever makes it takes care of that. */
export interface Analytics {
  /** Once, before anything else: errors are reported from then on. The vendor's package itself starts after `calm`. */
  start(calm: Promise<unknown>): Promise<void>;
  event(name: string, params?: Record<string, unknown>): Promise<void>;
  signUp(method: string): Promise<void>;
  login(method: string): Promise<void>;
  screen(name: string): Promise<void>;
  /** An empty text forgets the person. */
  setUserID(id: string): Promise<void>;
  setUserProperty(name: string, value: string): Promise<void>;
  readonly crashes: {
    log(message: string): void;
    /** An empty text forgets the person. */
    setUserID(id: string): Promise<void>;
    setAttributes(attributes: Record<string, string>): Promise<void>;
    record(error: Error): void;
  };
}
