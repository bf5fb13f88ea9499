import type { StyleProp, ViewStyle } from 'react-native';
import { Animations } from '../../../assets/animations';
import { ScenePlayer } from '../../../platform/scenePlayer';
import { Colors } from '../../../theme';

const columns = ['1', '2', '3', '4', '5'].map((number) => `シェイプレイヤー ${number}`);

interface LoadingNumberProps {
  color?: string;
  /** Replaces the size as well. */
  style?: StyleProp<ViewStyle>;
}

/** Stands in for a number that is on its way. */
export function LoadingNumber({ color = Colors.white, style = { width: 24, height: 24 } }: LoadingNumberProps) {
  return (
    <ScenePlayer
      source={Animations.loadingColumn}
      colorFilters={columns.map((keypath) => ({ keypath, color }))}
      style={style}
    />
  );
}
