/*
 * Draws one promotion as a dark card with a picture and up to three texts, and reports a press
 * with the promotion as it was received. `readPromotion` first evens out the two spellings of the
 * fields, and the card uses only its result. Texts that are missing or empty take no room. A
 * missing or failed picture is replaced by a badge, and on a narrow layout the texts move below
 * the picture.
 */
import { LinearGradient } from 'expo-linear-gradient';
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { Image } from '../../display/image';
import { Text } from '../../display/text';
import { type Promotion, readPromotion } from './promotion';

interface PromotionItemProps {
  item: Promotion;
  /** The whole row: a single promotion is wider. */
  promotions?: Promotion[];
  /**
   * Gets the original item, not the fields that `readPromotion` made of it.
   */
  onPress?: (promotion: Promotion) => void;
}

/** One promotion of the row. */
export function PromotionItem({ item, promotions = [], onPress }: PromotionItemProps) {
  const { width } = useWindowDimensions();
  const isNarrow = useNarrow();
  // With large letters a line has no room for all of it, and smaller ones would help nobody.
  const inLine = isNarrow ? {} : { numberOfLines: 1, adjustsFontSizeToFit: true };
  // Keeps the address that failed instead of a flag: when the item changes to another picture, the
  // two differ and the new one is tried.
  const [broken, setBroken] = useState('');
  // A lower-case field wins unless it is empty or null; then the capitalised one is used.
  const { name, description, image, end, isWide } = readPromotion(item);
  // An empty or omitted list counts as a single promotion.
  const isOneOfMany = promotions.length > 1;
  // On a window 390 wide, one of many is 330 wide with a margin of 10, so the next card peeks in
  // at the side; a single one takes 350.
  return (
    <Pressable
      role={onPress ? 'button' : undefined}
      disabled={!onPress}
      onPress={() => onPress?.(item)}
      style={({ pressed }) => [
        { width: width - (isOneOfMany ? 60 : 40), marginRight: isOneOfMany ? 10 : 0 },
        pressed && styles.pressed,
      ]}
    >
      <LinearGradient
        colors={['#25272F', '#1B1C22']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={[styles.card, isNarrow && styles.stacked]}
      >
        {image && image !== broken ? (
          <Image
            source={image}
            resizeMode="contain"
            onError={() => setBroken(image)}
            style={isWide ? styles.wide : styles.picture}
          />
        ) : (
          <LinearGradient colors={['#3C7BF0', '#2A50D7']} style={styles.own}>
            <BadgePercent size={34} strokeWidth={1.5} color={Colors.white} />
          </LinearGradient>
        )}
        <View style={isNarrow ? styles.below : styles.texts}>
          {Boolean(end) && (
            <Text
              value="home.promotion_end"
              i18nParams={{ end_date: Utils.formatDate(end, 'MMM D, YYYY') }}
              {...inLine}
              style={styles.end}
            />
          )}
          {Boolean(name) && <Text originalValue={name} {...inLine} style={styles.name} />}
          {Boolean(description) && (
            <Text originalValue={description} numberOfLines={isNarrow ? undefined : 4} style={styles.description} />
          )}
        </View>
      </LinearGradient>
    </Pressable>
  );
}

/**
 * `texts` needs `flex: 1` to fill what the picture leaves of the row; in the stacked column
 * `below` stretches across instead.
 */
const styles = StyleSheet.create({
  // As high as the highest beside it.
  card: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', minHeight: 95, padding: 15, borderRadius: 16 },
  stacked: { flexDirection: 'column', alignItems: 'flex-start', rowGap: 10 },
  pressed: { opacity: 0.8 },
  picture: { width: 65, height: 65, borderRadius: 20 },
  wide: { width: 100, height: 37.5 },
  own: { width: 65, height: 65, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, marginLeft: 15 },
  below: { alignSelf: 'stretch' },
  end: { fontFamily: fontFamily.primary.semiBold, fontSize: 11, lineHeight: 15, color: '#56C78A' },
  name: { fontFamily: fontFamily.primary.bold, fontSize: 15, lineHeight: 20, marginTop: 2, color: Colors.white },
  description: { fontSize: 12, lineHeight: 16, marginTop: 2, color: Colors.gray90 },
});
