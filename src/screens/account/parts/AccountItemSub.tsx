import { Pressable, StyleSheet } from 'react-native';
import { Text } from '../../../components';
import { useCached } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import type { AccountMenuRow } from '../menu';

/** A row of the chosen section. */
export function AccountItemSub({ row, onPress }: { row: AccountMenuRow; onPress: () => void }) {
  const variables = useCached('systemVariable');
  const { sub_title, title, desc } = row;
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.container, pressed && styles.pressed]}>
      {sub_title && <Text value={sub_title} style={styles.subTitle} />}
      <Text value={title} style={styles.title} />
      {desc && <Text value={desc} i18nParams={{ ...variables }} style={styles.desc} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: { minHeight: 48, paddingVertical: 8, paddingHorizontal: 10, borderRadius: 10, justifyContent: 'center' },
  pressed: { backgroundColor: Colors.white11 },
  subTitle: { fontSize: 12, lineHeight: 16, color: Colors.silverChalice },
  title: { fontFamily: fontFamily.primary.semiBold, fontSize: 18, lineHeight: 23, color: Colors.white },
  desc: { marginTop: 2, fontSize: 12, lineHeight: 17, color: Colors.manatee1 },
});
