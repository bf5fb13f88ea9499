import { Fragment, type ReactNode, useId, useLayoutEffect, useSyncExternalStore } from 'react';
import { Modal, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { WindowLayerProps } from './types';

export type { WindowLayerProps } from './types';

/** On Android: the open windows, the topmost last, and what is to be seen above them. */
let windows: readonly string[] = [];
let guests: ReadonlyMap<string, ReactNode> = new Map();
const listeners = new Set<() => void>();
const follow = (changed: () => void) => {
  listeners.add(changed);
  return () => void listeners.delete(changed);
};
const tell = () => {
  for (const changed of listeners) changed();
};

/** A window of its own. What takes no touches can't have one: it is a guest in the topmost. */
function AndroidWindow({ label, onRequestClose, children }: WindowLayerProps) {
  const id = useId();
  const isTop = useSyncExternalStore(follow, () => windows.at(-1) === id);
  const above = useSyncExternalStore(follow, () => guests);
  useLayoutEffect(() => {
    windows = [...windows, id];
    tell();
    return () => {
      windows = windows.filter((other) => other !== id);
      tell();
    };
  }, [id]);
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onRequestClose}>
      <View style={styles.fill} accessibilityLabel={label} accessibilityViewIsModal>
        {children}
      </View>
      {isTop && [...above].map(([guest, content]) => <Fragment key={guest}>{content}</Fragment>)}
    </Modal>
  );
}

function AndroidGuest({ children }: Pick<WindowLayerProps, 'children'>) {
  const id = useId();
  const isCovered = useSyncExternalStore(follow, () => windows.length > 0);
  const content = (
    <View style={styles.fill} pointerEvents="box-none">
      {children}
    </View>
  );
  useLayoutEffect(() => {
    if (!isCovered) return;
    guests = new Map(guests).set(id, content);
    tell();
    return () => {
      guests = new Map([...guests].filter(([other]) => other !== id));
      tell();
    };
  }, [id, isCovered, content]);
  return isCovered ? null : content;
}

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
  if (passive) return <AndroidGuest>{children}</AndroidGuest>;
  return (
    <AndroidWindow label={label} onRequestClose={onRequestClose}>
      {children}
    </AndroidWindow>
  );
}

const styles = StyleSheet.create({ fill: StyleSheet.absoluteFill });
