/** A few short secrets, kept where other applications can't read them. */
export interface Keychain {
  get(name: string): Promise<string | null>;
  set(name: string, secret: string): Promise<void>;
}
