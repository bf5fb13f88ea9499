import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { Text } from '../../../components';
import type { TextKey } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';

interface HomeHistoryItemProps {
  title: TextKey;
  /** Stands above the title. */
  subTitle?: TextKey;
  onPress: () => void;
}

/** The way to one of the histories. */
export function HomeHistoryItem({ title, subTitle, onPress }: HomeHistoryItemProps) {
  const { width, fontScale } = useWindowDimensions();
  const side = Math.min(Math.max(width / 3, 118), 160) * Math.max(fontScale, 1);
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
      <LinearGradient colors={['#23252E', '#191A20']} style={[styles.card, { width: Math.min(side, width - 60) }]}>
        {subTitle && <Text value={subTitle} numberOfLines={1} style={styles.subTitle} />}
        <Text value={title} numberOfLines={2} style={styles.title} />
      </LinearGradient>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  card: { flexGrow: 1, minHeight: 80, padding: 12, borderRadius: 15, justifyContent: 'flex-end' },
  subTitle: { fontSize: 10, lineHeight: 13, color: Colors.cadetBlue },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 13, lineHeight: 17, color: Colors.white },
});
