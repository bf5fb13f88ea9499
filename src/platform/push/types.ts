export interface OpenedNotification {
  /** The application's own address of what the notification is about. */
  launchURL?: string;
  title?: string;
}

/** What a notification says. */
export interface PushMessage {
  title?: string;
  body?: string;
}

export interface Push {
  start(appID: string): void;
  /** Where the phone lets nobody send notifications unasked, it asks the person. */
  askPermission(): Promise<void>;
  /** The service's name for this installation; nothing while it has none. */
  deviceID(): Promise<string | undefined>;
  /** Whether this installation is sent notifications; a person can forbid them in the phone's settings. */
  isSubscribed(): Promise<boolean>;
  /** For the life of the process. The notification that started the application comes too. */
  onOpened(handler: (notification: OpenedNotification) => void): void;
  /** Told of what arrives while the application is open, and is shown as usual. There is one: it replaces the former. */
  onForeground(handler: (message: PushMessage) => void): void;
}
