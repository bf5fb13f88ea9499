import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { tText } from '../../../i18n';
import { Colors, getHeightBottomSpace, getHeightStatusBar } from '../../../theme';
import { ModalLayer } from '../modalLayer';

export interface DrawerHandle {
  open: () => void;
  close: () => void;
}

interface DrawerProps {
  /** A text key: names it for screen readers. */
  label?: string;
  isContentScroll?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  /** After each time that the drawer has gone. */
  onModalHide?: () => void;
  /** Exists only while the drawer is open. */
  children?: ReactNode;
  ref?: Ref<DrawerHandle>;
}

/** A panel that comes in from the right: `drawer.current?.open()`. */
export function Drawer({ label, isContentScroll = true, contentStyle, onModalHide, children, ref }: DrawerProps) {
  const [isOpen, setOpen] = useState(false);
  const { width } = useWindowDimensions();
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close }));
  const look = [styles.content, contentStyle];
  return (
    <ModalLayer
      visible={isOpen}
      label={label && tText(label)}
      motion="side"
      onBackdropPress={close}
      onHidden={onModalHide}
    >
      <View style={[styles.panel, { width: Math.min(width * 0.85, 420) }]}>
        {isContentScroll ? (
          <ScrollView
            contentContainerStyle={look}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
          >
            {children}
          </ScrollView>
        ) : (
          <View style={[styles.fill, look]}>{children}</View>
        )}
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  panel: { flex: 1, alignSelf: 'flex-end', backgroundColor: Colors.white, boxShadow: '-6px 0 24px #00000033' },
  content: {
    flexGrow: 1,
    paddingTop: getHeightStatusBar() + 10,
    paddingBottom: getHeightBottomSpace(),
    backgroundColor: Colors.white,
  },
});
