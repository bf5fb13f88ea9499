import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { appState } from '../../../platform/appState';
import { permissions } from '../../../platform/permissions';
import { Colors } from '../../../theme';
import { FilledButton } from '../../buttons/filledButton';
import { Text } from '../../display/text';
import { ScanQRCodeStyle } from './ScanQRCodeStyle';

interface CameraRefusedProps {
  /** Looks the permission up again. */
  onReturn: () => Promise<void>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Stands where the camera may not be used, and leads to where that can be changed. */
export function CameraRefused({ onReturn, style, textStyle }: CameraRefusedProps) {
  const openSettings = async () => {
    await permissions.openSettings().catch(() => undefined);
    // In a browser nobody leaves the page: there the answer is known now.
    if (appState.current() === 'active') await onReturn();
  };
  return (
    <View style={style}>
      <Images.imgCameraBanned width={260} height={260} fill={Colors.doveGray} />
      <Text value="scan_qr_code.open_camera_permission_message" style={[ScanQRCodeStyle.permissionText, textStyle]} />
      <FilledButton title="scan_qr_code.go_setting" onPress={() => void openSettings()} />
    </View>
  );
}
