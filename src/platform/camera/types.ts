import type { StyleProp, ViewStyle } from 'react-native';

/** The picture of the back camera, in which codes are read. It fills its box; it takes no sound. */
export interface BarcodeCameraProps {
  /** Called for every read, several times a second while a code is in sight. */
  onRead: (text: string) => void;
  /** Reads nothing but QR codes. */
  onlyQR?: boolean;
  /** The picture stands still and nothing is read. */
  paused?: boolean;
  onFailed?: () => void;
  style?: StyleProp<ViewStyle>;
}
