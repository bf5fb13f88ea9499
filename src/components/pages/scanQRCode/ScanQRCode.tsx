import { Suspense, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Animations } from '../../../assets/animations';
import { BarcodeCamera } from '../../../platform/camera';
import { ScenePlayer } from '../../../platform/scenePlayer';
import { Colors } from '../../../theme';
import { FilledButton } from '../../buttons/filledButton';
import { ActivityIndicator } from '../../display/activityIndicator';
import { Text } from '../../display/text';
import { HorizontalHeader } from '../horizontalHeader';
import type { ScreenProps } from '../screen';
import { useOnDark, Wrapper } from '../wrapper';
import { CameraRefused } from './CameraRefused';
import { ScanQRCodeStyle } from './ScanQRCodeStyle';
import { useCameraPermission } from './useCameraPermission';

interface ScanQRCodeProps extends Partial<ScreenProps<{ onSubmit?: (text?: string) => void } | undefined>> {
  /** Is given every read, also the same code again. For a scanner inside another screen. */
  onConfirm?: (text: string) => void;
  /** Reads a code from a picture; without it there is no button for it. */
  onUpload?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Reads codes with the camera: as a screen that gives back what it read, or inside another screen. */
export function ScanQRCode({ navigation, route, onConfirm, onUpload, containerStyle }: ScanQRCodeProps) {
  const { loading, result, check } = useCameraPermission();
  const last = useRef('');
  const isGranted = result === 'granted';
  const light = useOnDark() && !route && { color: Colors.white };

  const read = (text: string) => {
    if (onConfirm) {
      onConfirm(text);
      return;
    }
    const onSubmit = route?.params?.onSubmit;
    if (!onSubmit || text === last.current) return;
    last.current = text;
    onSubmit(text);
    navigation?.goBack();
  };
  const closed = useEffectEvent(() => route?.params?.onSubmit?.());
  useEffect(() => () => closed(), []);

  const scanner = (
    <View style={[ScanQRCodeStyle.container, containerStyle]}>
      <View style={ScanQRCodeStyle.heading}>
        <Text role="heading" level={1} value="scan_qr_code.title" style={[ScanQRCodeStyle.title, light]} />
        <Text value="scan_qr_code.des" style={[ScanQRCodeStyle.des, light]} />
      </View>
      <View style={ScanQRCodeStyle.camera}>
        {loading && <ActivityIndicator color={Colors.manatee1} />}
        {!loading && isGranted && (
          <Suspense fallback={<ActivityIndicator color={Colors.manatee1} />}>
            <BarcodeCamera onRead={read} style={ScanQRCodeStyle.preview} />
            <ScenePlayer source={Animations.scanQR} loop style={ScanQRCodeStyle.scan} />
          </Suspense>
        )}
        {!loading && !isGranted && (
          <CameraRefused onReturn={check} style={ScanQRCodeStyle.permission} textStyle={light} />
        )}
      </View>
      <View style={ScanQRCodeStyle.footerGroup}>
        {onUpload && isGranted && <FilledButton title="common.button.upload" onPress={onUpload} />}
      </View>
    </View>
  );
  if (!navigation) return scanner;
  return (
    <Wrapper bgImage={null} scrollEnabled={false} style={styles.screen}>
      <HorizontalHeader />
      {scanner}
    </Wrapper>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: Colors.white } });
