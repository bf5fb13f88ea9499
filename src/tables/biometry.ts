/** The sensors of phones. */
export const BIOMETRY_TYPE = { TouchID: 'TouchID', FaceID: 'FaceID', Fingerprint: 'Fingerprint' } as const;

/** What every biometric prompt says. */
export const FINGERPRINT_AUTH_CONFIG = {
  title: 'Log in with fingerprint',
  imageColor: '#2196f3',
  imageErrorColor: '#ff0000',
  sensorDescription: 'Touch sensor',
  sensorErrorDescription: 'fingerprint not recognized. Try again.',
  cancelText: 'Cancel',
  fallbackLabel: 'Show Passcode',
  passcodeFallback: true,
} as const;
