import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { navigate, type PlainRoute } from '../../../navigation/navigationRef';
import { Colors, fontFamily, readable } from '../../../theme';
import { moveNextLayout } from '../../display/layoutMotion';
import { Text } from '../../display/text';

export interface AccordionEntry {
  /** Text keys, or texts. */
  title: string;
  des: string;
  /** The answer leads to this route. */
  navigate?: PlainRoute;
}

/** A question that opens its answer. */
export function AccordionItem({
  item,
  containerStyle,
}: {
  item: AccordionEntry;
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const [isOpen, setOpen] = useState(false);
  const Arrow = isOpen ? Images.icArrowUp : Images.icArrowDown2;
  const to = item.navigate;
  const toggle = () => {
    moveNextLayout();
    setOpen(!isOpen);
  };
  return (
    <View style={[styles.box, containerStyle]}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Text value={item.title} style={styles.title} />
        <Arrow width={16} height={24} fill={Colors.black} />
      </Pressable>
      {isOpen && (
        <Text value={item.des} onPress={to && (() => navigate(to))} style={[styles.answer, to && styles.link]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 10, paddingHorizontal: 15, borderRadius: 10, backgroundColor: Colors.wildSand },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  pressed: { opacity: 0.6 },
  title: { flex: 1, marginRight: 10, fontFamily: fontFamily.primary.medium, lineHeight: 20 },
  answer: { lineHeight: 20, paddingBottom: 15, color: Colors.fuscousGray },
  link: { color: readable(Colors.blueRibbon, Colors.wildSand), textDecorationLine: 'underline' },
});
