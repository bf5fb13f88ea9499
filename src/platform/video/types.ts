import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProps {
  /** The address. */
  source: string;
  /** What those hear who can't see it. */
  label: string;
  paused: boolean;
  /** The player's own: to stop it, and to go to and fro. */
  controls?: boolean;
  /** It begins without a sound where nobody has pressed anything: browsers allow no other. */
  muted?: boolean;
  onLoaded?: () => void;
  onFailed?: () => void;
  style?: StyleProp<ViewStyle>;
}
