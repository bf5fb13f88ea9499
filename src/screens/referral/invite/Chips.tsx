import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors } from '../../../theme';
import { ReferralStyle } from '../ReferralStyle';

/** Whom an invitation goes to. */
export function Chips({ items, onRemove }: { items: string[]; onRemove: (item: string) => void }) {
  if (items.length === 0) return null;
  return (
    <View role="list" style={styles.row}>
      {items.map((item) => (
        <View key={item} role="listitem" style={styles.chip}>
          <Text originalValue={item} style={styles.text} />
          <Pressable
            role="button"
            aria-label={t('referral.invite_emails.remove', { name: item })}
            onPress={() => onRemove(item)}
            hitSlop={6}
            style={({ pressed }) => [styles.remove, pressed && ReferralStyle.pressed]}
          >
            <Images.icClose width={10} height={10} fill={Colors.mineShaft4} />
          </Pressable>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    maxWidth: '100%',
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
    borderRadius: 18,
    backgroundColor: '#E7EEFC',
  },
  text: { flexShrink: 1, minWidth: 0, paddingVertical: 6, fontSize: 14, lineHeight: 19 },
  remove: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
});
