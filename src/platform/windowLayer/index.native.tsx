import { Modal, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { WindowLayerProps } from './types';

export type { WindowLayerProps } from './types';

/**
 * Covers the whole window, above all screens and all layers that were opened before it. On iOS a Modal can't be shown
 * while another one is, so an alert over a sheet needs the overlay.
 */
export function WindowLayer({ label, onRequestClose, passive = false, children }: WindowLayerProps) {
  if (Platform.OS === 'ios') {
    return (
      <FullWindowOverlay unstable_accessibilityContainerViewIsModal={!passive}>
        <View
          style={styles.fill}
          pointerEvents={passive ? 'box-none' : 'auto'}
          accessibilityLabel={label}
          accessibilityViewIsModal={!passive}
          onAccessibilityEscape={onRequestClose}
        >
          {children}
        </View>
      </FullWindowOverlay>
    );
  }
  if (passive) {
    return (
      <View style={styles.fill} pointerEvents="box-none">
        {children}
      </View>
    );
  }
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onRequestClose}>
      <View style={styles.fill} accessibilityLabel={label} accessibilityViewIsModal>
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: StyleSheet.absoluteFill });
