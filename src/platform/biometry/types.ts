export type BiometryKind = 'FaceID' | 'TouchID' | 'Fingerprint';

export interface BiometryPrompt {
  cancelText?: string;
  fallbackLabel?: string;
  /** Without it the phone's own code does as well. */
  biometryOnly?: boolean;
}

/** The phone's proof that its owner holds it. */
export interface Biometry {
  /** What the phone offers and its owner has set up. */
  kind(): Promise<BiometryKind | undefined>;
  /** False when the person cancelled, failed or has nothing set up. */
  confirm(reason: string, prompt?: BiometryPrompt): Promise<boolean>;
}
