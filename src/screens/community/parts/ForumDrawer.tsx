/*
 * Provides a side drawer with a fixed heading and scrolling content, and the header button that
 * opens it. The two aren't linked by themselves: whoever renders them must give both the same ref.
 * The drawer's own scrolling is switched off, since the ScrollView here moves the children alone
 * and leaves the heading in place.
 */
import Panel from 'lucide-react-native/icons/panel-right-open';
import type { ReactNode, Ref, RefObject } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Drawer, Text } from '../../../components';
import { OnDark } from '../../../components/pages/wrapper/onDark';
import type { DrawerHandle } from '../../../components/sheets/drawer';
import { type TextKey, t } from '../../../i18n';
import { Colors, fontFamily, getHeightBottomSpace, getHeightStatusBar } from '../../../theme';

interface ForumDrawerProps {
  ref: Ref<DrawerHandle>;
  /** Stands small above the title: a text key or a text. */
  subTitle?: string;
  /**
   * Drawn as it stands and not looked up as a text key; it also serves as the drawer's label.
   */
  title: string;
  /**
   * Handed straight to the drawer, so that a caller can wait for its end before doing something
   * else.
   */
  onModalHide?: () => void;
  children: ReactNode;
}

/** What belongs to a list or a thread, at its side. */
export const ForumDrawer = ({ ref, subTitle, title, onModalHide, children }: ForumDrawerProps) => (
  <Drawer ref={ref} label={title} isContentScroll={false} contentStyle={DrawerStyles.panel} onModalHide={onModalHide}>
    <View style={DrawerStyles.header}>
      {subTitle && <Text value={subTitle} numberOfLines={1} style={DrawerStyles.subTitle} />}
      <Text role="heading" originalValue={title} numberOfLines={3} style={DrawerStyles.title} />
    </View>
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={DrawerStyles.content}>
      <OnDark value>{children}</OnDark>
    </ScrollView>
  </Drawer>
);

interface DrawerButtonProps {
  /**
   * The button shows just an icon, so this translated text is its only name for a screen reader.
   */
  label: TextKey;
  /**
   * It is read at the press, not at render. While no drawer is mounted it holds null, and a press
   * does nothing.
   */
  drawer: RefObject<DrawerHandle | null>;
}

/** Opens the drawer, from the header. */
export const DrawerButton = ({ label, drawer }: DrawerButtonProps) => (
  <Pressable
    role="button"
    aria-label={t(label)}
    onPress={() => drawer.current?.open()}
    style={({ pressed }) => [DrawerStyles.opener, pressed && DrawerStyles.pressed]}
  >
    <Panel size={26} strokeWidth={1.5} color="#D5D9E2" />
  </Pressable>
);

/**
 * The panel has no bottom padding because the scrolled content brings its own, which lets the rows
 * run to the screen's lower edge while scrolling.
 */
const DrawerStyles = StyleSheet.create({
  panel: {
    paddingTop: getHeightStatusBar() + 16,
    paddingBottom: 0,
    paddingHorizontal: 20,
    backgroundColor: '#0C0D10',
  },
  header: { paddingBottom: 4 },
  subTitle: {
    marginBottom: 6,
    fontFamily: fontFamily.primary.medium,
    fontSize: 11,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: '#8F96A6',
  },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 24, color: Colors.white },
  content: { paddingBottom: getHeightBottomSpace() + 24 },
  opener: { width: 44, height: 44, marginRight: -8, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
