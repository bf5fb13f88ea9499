/*
 * Draws one offer as a card with two separate buttons: the figures, which select it, and an icon,
 * which opens its pool. The figures are put into one array first, and both the visible cells and
 * the spoken label are made from it, so the two can't differ. What a press does is left to the
 * callbacks of the list.
 */
import { Pressable, View } from 'react-native';
import type { VoidOrder } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { type TextKey, t } from '../../../i18n';
import { Colors, useNarrow } from '../../../theme';
import { daysOf, fullRate, sizeOf } from '../purchase/offer';
import { ProStyle as styles } from './ProStyle';

interface CellProps {
  /**
   * Also the React key of the cell, so no two cells of an offer may share a label.
   */
  label: TextKey;
  value: string;
  isGreen?: boolean;
  /**
   * Gives the cell 1.3 shares instead of 1; on a narrow screen it has no effect, as each cell
   * fills a line.
   */
  isWide?: boolean;
}

/** Three side by side, or each on a line of its own where letters are large. */
function Cell({ label, value, isGreen, isWide }: CellProps) {
  const isNarrow = useNarrow();
  return (
    <View style={[styles.cell, isWide && styles.wide, isNarrow && styles.line]}>
      <Text value={label} numberOfLines={1} adjustsFontSizeToFit style={styles.label} />
      <Text
        originalValue={value}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.value, isGreen && styles.green]}
      />
    </View>
  );
}

/**
 * The callbacks take no offer: whoever renders the list binds it. Their buttons stand side by side
 * and not one in the other, so a press on the icon doesn't select the offer too.
 */
interface RenderSecondaryMarketItemProps {
  item: VoidOrder;
  onPool: () => void;
  onSelect: () => void;
}

/** An offer: a tap buys it, the icon beside it shows who else wants it. */
export function RenderSecondaryMarketItem({ item, onPool, onSelect }: RenderSecondaryMarketItemProps) {
  // Used twice: as the first figure, and in the label of the icon button, where it tells a screen
  // reader which offer's pool is meant.
  const size = sizeOf(item);
  // The order here is the order on the screen and in the spoken label, where the pairs of label
  // and value are joined by commas.
  const cells: CellProps[] = [
    { label: 'pro.lo.ob_amount', value: size, isWide: true },
    { label: 'pro.lo.ob_apr', value: fullRate(item.rate), isGreen: true },
    { label: 'pro.lo.ob_day', value: daysOf(item) },
  ];
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-label={cells.map(({ label, value }) => `${t(label)} ${value}`).join(', ')}
        onPress={onSelect}
        style={({ pressed }) => [styles.offer, pressed && styles.pressed]}
      >
        {cells.map((cell) => (
          <Cell key={cell.label} {...cell} />
        ))}
      </Pressable>
      <Pressable
        role="button"
        aria-label={`${t('pro.secondary_market.pending_title')}: ${size}`}
        onPress={onPool}
        style={({ pressed }) => [styles.pool, pressed && styles.pressed]}
      >
        <Images.icDocument width={15} height={15} fill={Colors.white} />
      </Pressable>
    </View>
  );
}
