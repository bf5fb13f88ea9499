export interface SystemAlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface SystemAlert {
  title: string;
  message?: string;
  /** None: one "OK". */
  buttons?: SystemAlertButton[];
  /** Can also be left without any of its buttons; by itself it can't. */
  cancelable?: boolean;
}

/**
 * Shows the system's own alert. Gives the place of the pressed button, or nothing when it was left without one or the
 * application was locked. One that is raised under the lock waits for its owner.
 */
export type ShowSystemAlert = (alert: SystemAlert) => Promise<number | undefined>;
