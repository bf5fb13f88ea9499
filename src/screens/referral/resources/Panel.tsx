import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ArrowAnimation, Text } from '../../../components';
import { moveNextLayout } from '../../../components/display/layoutMotion';
import { fontFamily } from '../../../theme';
import { ReferralStyle } from '../ReferralStyle';

/** A part that opens under its title. */
export function Panel({ title, children }: { title: string; children: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  const toggle = () => {
    moveNextLayout();
    setOpen(!isOpen);
  };
  return (
    <View style={[ReferralStyle.card, styles.panel]}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={({ pressed }) => [styles.head, pressed && ReferralStyle.pressed]}
      >
        <Text value={title} style={styles.title} />
        <ArrowAnimation isExpand={isOpen} />
      </Pressable>
      {isOpen && children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { marginTop: 10, paddingHorizontal: 16 },
  head: { minHeight: 54, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20, textTransform: 'uppercase' },
});
