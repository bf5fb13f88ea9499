import type Hash from 'lucide-react-native/icons/hash';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../../../components';
import { navigate } from '../../../navigation/navigationRef';
import { Colors, fontFamily } from '../../../theme';

interface MenuItemProps {
  Icon: typeof Hash;
  /** A text key, or a name. */
  label: string;
  /** A text key, or a text: stands above the list. */
  desc: string;
  count?: number;
  /** Of the list that it opens. */
  url: string;
  /** Of a category. */
  id?: number;
  /** The name of what holds the category. */
  parent?: string;
  /** There is something new in it. */
  isNew?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Leads to a list of threads. */
export function MenuItem({ Icon, label, desc, count = 0, url, id, parent, isNew = false, style }: MenuItemProps) {
  const open = () => navigate('COMMUNITY_THREAD_LIST', { title: label, desc, url, id, parent });
  return (
    <Pressable role="button" onPress={open} style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}>
      <Icon size={20} strokeWidth={1.75} color={isNew ? Colors.white : grey} />
      <Text value={label} numberOfLines={2} style={[styles.label, isNew && styles.newLabel]} />
      {count > 0 && (
        <View style={[styles.badge, isNew && styles.newBadge]}>
          <Text originalValue={count} style={[styles.count, isNew && styles.newCount]} />
        </View>
      )}
    </Pressable>
  );
}

const grey = '#A9AFBD';

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
  pressed: { backgroundColor: '#FFFFFF12' },
  label: { flex: 1, fontSize: 15, lineHeight: 20, color: grey },
  newLabel: { fontFamily: fontFamily.primary.bold, color: Colors.white },
  badge: {
    minWidth: 26,
    height: 24,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '#2A2D35',
  },
  newBadge: { backgroundColor: '#D11243' },
  count: { fontFamily: fontFamily.primary.semiBold, fontSize: 12, lineHeight: 16, color: '#C9CEDA' },
  newCount: { color: Colors.white },
});
