import { StyleSheet, View } from 'react-native';
import type { TextValues } from '../../../i18n';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { Text } from '../../display/text';
import { Tooltips } from '../../sheets/tooltips';
import { promotionColor } from '../card/InvestCardStyle';
import { daysBetween, PromotionCountDown } from '../promotionCountDown';

export interface CountedPromotion {
  /** Text keys. */
  label?: string;
  desc?: string;
  descValues?: TextValues;
  from_date?: string | null;
  to_date?: string | null;
}

interface PromotionCardProps {
  promotion?: CountedPromotion | null;
  /** The smaller card of the first investment. */
  isFirstInvestPromotion?: boolean;
  /** The promotion has ended: fetch the one that follows. */
  onComplete?: () => void;
}

/** What runs now and for how long, over the top edge of what stands below it. */
export function PromotionCard({ promotion, isFirstInvestPromotion = false, onComplete }: PromotionCardProps) {
  if (!promotion) return null;
  const { label, desc, descValues, from_date, to_date } = promotion;
  const title = () => (
    <View style={styles.title}>
      <Tooltips
        label={label}
        des={desc}
        desValues={descValues}
        iconCustom={<Text value={label} style={styles.label} />}
      />
      <Text
        value="borrow.promotion_end"
        i18nParams={{ end_date: Utils.formatLocaleDate(to_date) }}
        style={styles.end}
      />
    </View>
  );
  return (
    <PromotionCountDown
      renderTitle={title}
      startDate={from_date ?? ''}
      addTime={0}
      durationInterval={daysBetween(from_date, to_date)}
      hideWhenEnd
      onComplete={onComplete}
      colors={['#FFFFFF', '#E9E9E9']}
      titleColor={Colors.fuscousGray}
      timeColor="#3E3E3E"
      labelColor={Colors.fuscousGray}
      containerStyle={[styles.card, isFirstInvestPromotion && styles.small]}
    />
  );
}

const styles = StyleSheet.create({
  /** It takes no room from what stands below, until large letters make it higher. */
  card: {
    marginTop: -60,
    marginBottom: -30,
    minHeight: 90,
    width: '100%',
    maxWidth: '100%',
    marginHorizontal: 0,
  },
  small: { marginTop: -55, marginBottom: -10, minHeight: 65, width: 'auto' },
  title: { alignItems: 'center' },
  label: { fontSize: 12, lineHeight: 16, textAlign: 'center', color: promotionColor },
  end: { fontSize: 10, lineHeight: 14, textTransform: 'uppercase', textAlign: 'center', color: Colors.fuscousGray },
});
