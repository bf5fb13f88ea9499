import { Suspense, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Animations } from '../../assets/animations';
import { Images } from '../../assets/images';
import { appState } from '../../platform/appState';
import { BarcodeCamera } from '../../platform/camera';
import { type PermissionState, permissions } from '../../platform/permissions';
import { ScenePlayer } from '../../platform/scenePlayer';
import { Colors } from '../../theme';
import { ActivityIndicator } from '../activityIndicator';
import { FilledButton } from '../filledButton';
import { HorizontalHeader } from '../horizontalHeader';
import type { ScreenProps } from '../screen';
import { Text } from '../text';
import { useOnDark, Wrapper } from '../wrapper';
import { ScanQRCodeStyle } from './ScanQRCodeStyle';

interface ScanQRCodeProps extends Partial<ScreenProps<{ onSubmit?: (text?: string) => void } | undefined>> {
  /** Is given every read, also the same code again. For a scanner inside another screen. */
  onConfirm?: (text: string) => void;
  /** Reads a code from a picture; without it there is no button for it. */
  onUpload?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Whether the camera may be used: looked up at the start and whenever the person comes back to the application. */
function useCameraPermission() {
  const [state, setState] = useState<{ loading: boolean; result?: PermissionState }>({ loading: true });
  const latest = useRef(0);
  const check = useRef(async () => {
    latest.current += 1;
    const mine = latest.current;
    setState((before) => ({ ...before, loading: true }));
    let result: PermissionState | undefined;
    try {
      result = await permissions.check('camera');
      if (Platform.OS === 'ios' && (result === 'denied' || result === 'blocked')) await permissions.request('camera');
    } catch {
      // What was known before still holds.
    }
    if (mine === latest.current) setState((before) => ({ loading: false, result: result ?? before.result }));
  }).current;

  useEffect(() => {
    void check();
    let before = appState.current();
    const subscription = appState.subscribe((now) => {
      if (now === 'active' && before !== 'active') void check();
      before = now;
    });
    return () => {
      latest.current += 1;
      subscription.remove();
    };
  }, [check]);
  return { ...state, check };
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

  const openSettings = async () => {
    await permissions.openSettings().catch(() => undefined);
    // In a browser nobody leaves the page: there the answer is known now.
    if (appState.current() === 'active') await check();
  };

  const scanner = (
    <View style={[ScanQRCodeStyle.container, containerStyle]}>
      <View style={ScanQRCodeStyle.heading}>
        <Text role="heading" value="scan_qr_code.title" style={[ScanQRCodeStyle.title, light]} />
        <Text value="scan_qr_code.des" style={[ScanQRCodeStyle.des, light]} />
      </View>
      <View style={ScanQRCodeStyle.camera}>
        {loading && <ActivityIndicator color={Colors.manatee1} />}
        {!loading && isGranted && (
          <Suspense fallback={<ActivityIndicator color={Colors.manatee1} />}>
            <BarcodeCamera onRead={read} style={ScanQRCodeStyle.preview} />
            <ScenePlayer source={Animations.scanQR} style={ScanQRCodeStyle.scan} />
          </Suspense>
        )}
        {!loading && !isGranted && (
          <View style={ScanQRCodeStyle.permission}>
            <Images.imgCameraBanned width={260} height={260} fill={Colors.doveGray} />
            <Text value="scan_qr_code.open_camera_permission_message" style={[ScanQRCodeStyle.permissionText, light]} />
            <FilledButton title="scan_qr_code.go_setting" onPress={openSettings} />
          </View>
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
