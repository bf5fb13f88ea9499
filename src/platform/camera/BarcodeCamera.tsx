import { type BarcodeType, CameraView } from 'expo-camera';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { prepareReader } from './prepareReader';
import type { BarcodeCameraProps } from './types';

prepareReader();

const qr: BarcodeType[] = ['qr'];
const all: BarcodeType[] = [
  'qr',
  'aztec',
  'codabar',
  'code39',
  'code93',
  'code128',
  'datamatrix',
  'ean13',
  'ean8',
  'itf14',
  'pdf417',
  'upc_a',
  'upc_e',
];

export function BarcodeCamera({ onRead, onlyQR = false, paused = false, onFailed, style }: BarcodeCameraProps) {
  const camera = useRef<CameraView>(null);
  const wasPaused = useRef(false);

  useEffect(() => {
    if (paused === wasPaused.current) return;
    wasPaused.current = paused;
    const change = paused ? camera.current?.pausePreview() : camera.current?.resumePreview();
    change?.catch(() => undefined);
  }, [paused]);

  // In a browser the camera's view has no height of its own: the box around it gives it one.
  return (
    <View style={[styles.box, style]}>
      <CameraView
        ref={camera}
        style={styles.view}
        facing="back"
        mute
        barcodeScannerSettings={{ barcodeTypes: onlyQR ? qr : all }}
        onBarcodeScanned={paused ? undefined : ({ data }) => onRead(data)}
        onMountError={onFailed}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden' },
  view: { flex: 1 },
});
