import { StyleSheet, View } from 'react-native';
import type { GiftEarnRule } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { againAt, againText, isDisabled, spinText } from './rules';

/** What a task is about, and what it earns. */
export function MissionItem({ rule, spins = rule.NumTicket }: { rule: GiftEarnRule; spins?: number }) {
  const { Type, Name, Description } = rule;
  const Icon = Object.hasOwn(Images.icGiftMissions, Type)
    ? Images.icGiftMissions[Type as keyof typeof Images.icGiftMissions]
    : undefined;
  const isNarrow = useNarrow();
  const again = againAt(rule);
  return (
    <View style={[styles.card, isNarrow && styles.column]}>
      <View style={styles.icon}>{Icon && <Icon width={50} height={50} />}</View>
      <View style={[styles.texts, isNarrow && styles.wide]}>
        <Text originalValue={Name} style={styles.name} />
        <Text originalValue={Description} numberOfLines={3} style={styles.text} />
        <Text originalValue={spinText(spins)} style={styles.spins} />
        {again && <Text originalValue={againText(again)} style={styles.again} />}
      </View>
      {isDisabled(rule) && <Images.icShieldActive width={18} height={18} fill="#187A45" />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 10px #0000001A',
  },
  column: { flexDirection: 'column', alignItems: 'flex-start', rowGap: 8 },
  wide: { flex: 0 },
  icon: { width: 50, minHeight: 50 },
  texts: { flex: 1, rowGap: 3 },
  name: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20 },
  text: { fontSize: 13, lineHeight: 18, color: '#5A6072' },
  spins: { fontFamily: fontFamily.primary.bold, fontSize: 13, lineHeight: 18, color: '#C22B40' },
  again: { fontSize: 12, lineHeight: 17, color: '#5A6072' },
});
