/** What the person is asked for before the application may use it. */
export type PermissionKind = 'camera' | 'photos' | 'storage' | 'contacts' | 'notifications';

/** "denied" can still be asked for, "blocked" only be changed in the phone's settings. */
export type PermissionState = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export interface Permissions {
  check(kind: PermissionKind): Promise<PermissionState>;
  request(kind: PermissionKind): Promise<PermissionState>;
  /** The application's page in the phone's settings. */
  openSettings(): Promise<void>;
}
