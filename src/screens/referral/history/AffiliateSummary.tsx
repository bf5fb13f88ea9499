/*
 * Gives the affiliate lists their two common pieces: a card with figures side by side, and a card
 * for when there is nobody to list. On a narrow screen the figures stand below each other.
 */
import { ImageBackground, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { ReferralStyle } from '../ReferralStyle';

/**
 * The label is the React key too, so two items of one card can't share it.
 */
export interface AffiliateSummaryItem {
  /** A text key. */
  label: string;
  /**
   * Already formatted. When it is missing a dash is shown, whereas a "0" stays a zero.
   */
  value?: string;
}

/** Two figures beside each other. */
export function AffiliateSummary({ items }: { items: AffiliateSummaryItem[] }) {
  // Asked before the early return, since React needs the same hooks on each render.
  const isNarrow = useNarrow();
  // Without items there would be just an empty picture of at least 102 points.
  if (items.length === 0) return null;
  return (
    <ImageBackground
      source={Images.bgAffiliateSummary}
      imageStyle={styles.picture}
      style={[styles.card, isNarrow && styles.stacked]}
    >
      {items.map(({ label, value = '-' }) => (
        <View key={label} style={[styles.item, isNarrow && styles.whole]}>
          <Text value={label} style={styles.label} />
          <Text originalValue={value} numberOfLines={1} adjustsFontSizeToFit style={styles.value} />
        </View>
      ))}
    </ImageBackground>
  );
}

/** Stands where nobody has come yet. */
export const EmptyHistory = ({ desc }: { desc: string }) => (
  <View style={[ReferralStyle.card, styles.empty]}>
    <Images.imgAffiliateEmpty width={120} />
    <Text value={desc} style={styles.emptyText} />
  </View>
);

/**
 * When stacked, whole comes after item and takes back its flex, so each figure gets the full width
 * and its natural height.
 */
const styles = StyleSheet.create({
  card: { width: '100%', minHeight: 102, flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  stacked: { flexDirection: 'column' },
  whole: { width: '100%', flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  picture: { width: '100%', height: '100%', borderRadius: 10 },
  item: { flex: 1, minWidth: 0, alignItems: 'center', paddingHorizontal: 8, paddingVertical: 12 },
  label: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: '#5F6470' },
  value: { fontFamily: fontFamily.primary.bold, fontSize: 30, lineHeight: 38, color: '#006FCC' },
  empty: { alignItems: 'center', padding: 24, gap: 12 },
  emptyText: { fontSize: 13, lineHeight: 19, textAlign: 'center', color: Colors.doveGray2 },
});
