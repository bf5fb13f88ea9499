/*
 * Draws a small two-part switch that holds no state of its own. The whole of it is one pressable,
 * so a press on either half, even the active one, calls onSwitch, and the holder answers with a
 * new activeIndex.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors, fontFamily, readable } from '../../../theme';

interface SwitchMiniMenuProps {
  /**
   * The second entry has to be the demo one: the switch is announced under that label and counts
   * as checked at index 1.
   */
  menus: readonly { key: string; title: string }[];
  activeIndex: number;
  /** Any press: what it means is up to whoever holds the choice. */
  onSwitch: () => void;
}

/** Two choices in very little room, of which a press takes the other one. */
export const SwitchMiniMenu = ({ menus, activeIndex, onSwitch }: SwitchMiniMenuProps) => (
  <Pressable
    role="switch"
    aria-checked={activeIndex === 1}
    aria-label={t('common.demo')}
    onPress={onSwitch}
    style={({ pressed }) => [styles.target, pressed && styles.pressed]}
  >
    {menus.map(({ key, title }, index) => (
      <View
        key={key}
        style={[styles.segment, index === 0 ? styles.left : styles.right, index === activeIndex && styles.active]}
      >
        <Text value={title} allowFontScaling={false} style={styles.text} />
      </View>
    ))}
  </Pressable>
);

/**
 * The target is 44 high around segments of 20, which leaves room for a finger. In the segment's
 * style list active comes last, so that its border and background replace the plain ones.
 */
const styles = StyleSheet.create({
  target: { flexDirection: 'row', alignItems: 'center', height: 44 },
  pressed: { opacity: 0.7 },
  segment: {
    width: 50,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#7A7A7A',
    backgroundColor: '#161616',
  },
  left: { borderTopLeftRadius: 16, borderBottomLeftRadius: 16 },
  right: { borderTopRightRadius: 16, borderBottomRightRadius: 16 },
  active: { backgroundColor: readable(Colors.buttercup), borderColor: Colors.buttercup },
  text: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 10,
    lineHeight: 14,
    color: Colors.white,
    textTransform: 'uppercase',
  },
});
