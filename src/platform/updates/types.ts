export interface UpdateListener {
  onChecking(): void;
  onFailed(): void;
}

/** New versions of the application's scripts, without the shop. */
export interface Updates {
  /** Looks now and whenever the application comes to the front. `key` names the line of versions that it follows. */
  start(key: string, listener: UpdateListener): void;
  /** Gives up what was downloaded and not started yet. */
  clear(): void;
  /**
   * Takes a new version that has replaced this one, whose late scripts can't be had any more. Never fails, and tells
   * whether there is one.
   */
  renew(): Promise<boolean>;
  /** The whole application anew, as its owner asks for it. `shop` is where phones have it from. Tells whether it can be had. */
  install(shop: string): Promise<boolean>;
}
