/*
 * Wraps its children in one native view and lets the parent take a JPEG of just that view through
 * the ref.
 */
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { ViewCaptureProps } from './types';

export type { ViewCaptureHandle } from './types';

/** The frame of whatever can be taken a picture of. */
export function ViewCapture({ ref, width, height, children }: ViewCaptureProps) {
  const frame = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    capture: () => captureRef(frame, { format: 'jpg', quality: 1, width, height, result: 'base64' }),
  }));
  // Without `collapsable={false}` Android may drop a view that only lays out, and `captureRef`
  // would find nothing to draw.
  return (
    <View ref={frame} collapsable={false} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
