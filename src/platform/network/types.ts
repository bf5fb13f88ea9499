/** The device's connection. Those who follow it are told at once, and again with each change. */
export interface Network {
  /** Only a device that knows it has no connection says no. */
  isConnected(): Promise<boolean>;
  subscribe(onChange: (isConnected: boolean) => void): () => void;
  /** "wifi", "cellular", "none", "unknown"... */
  subscribeType(onChange: (type: string) => void): () => void;
}
