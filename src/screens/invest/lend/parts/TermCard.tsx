import { View } from 'react-native';
import type { OfferedPromotion } from '../../../../api';
import { Card, InvestCardStyle, Text } from '../../../../components';
import { t, tText } from '../../../../i18n';
import { covers, isFirstInvest, isFlexible, type Term } from '../../terms';
import { InvestStyle as styles } from '../InvestStyle';

interface TermCardProps {
  term: Term;
  isActive: boolean;
  promotion?: OfferedPromotion;
  onPress: () => void;
}

function captionOf({ terms, note }: Term, promotion?: OfferedPromotion): string {
  if (promotion && promotion.recommendTerm === terms) return t('invest.recommend');
  return terms === 6 ? t('invest.most_term_popular') : tText(note);
}

/** On a pale card the kit's grey is hard to read. */
const colorOf = (isActive: boolean, isStrong = true) => !isActive && (isStrong ? styles.cardStrong : styles.cardText);

function Rates({ term, isActive, promotion }: Omit<TermCardProps, 'onPress'>) {
  const { rate, fromRate, toRate, oldRate } = term;
  if (isFirstInvest(promotion) && covers(promotion, term)) {
    const { promotion_rate, promotion_amount } = promotion;
    return (
      <View>
        <Card.Text
          isActive={isActive}
          value={`${promotion_rate}% APR* - ${rate}% APR`}
          style={[styles.cardSmall, colorOf(isActive)]}
        />
        <Card.Text
          isActive={isActive}
          value={t('invest.first_invest', { amount: promotion_amount })}
          style={[styles.cardNote, colorOf(isActive, false)]}
        />
      </View>
    );
  }
  if (fromRate === undefined || toRate === undefined) {
    return (
      <View style={styles.cardRates}>
        <Card.Text
          isActive={isActive}
          value={`${rate}% ${isFlexible(term) ? 'APY' : 'APR'}`}
          style={colorOf(isActive)}
        />
        {oldRate !== undefined && (
          <Card.Text
            isActive={isActive}
            value={`${oldRate}% APR`}
            style={[InvestCardStyle.oldRateText, colorOf(isActive, false)]}
          />
        )}
      </View>
    );
  }
  return (
    <View style={styles.cardRates}>
      <View style={styles.cardRate}>
        <Card.Text isActive={isActive} value={`${toRate}% APR`} style={[styles.cardSmall, colorOf(isActive)]} />
        <Text value="invest.promoted_rate" style={[styles.promotionOnly, isActive && styles.promotionOnlyActive]} />
      </View>
      <View style={styles.cardRate}>
        <Card.Text
          isActive={isActive}
          value={`${fromRate}% APR`}
          style={[styles.cardSmall, colorOf(isActive, false)]}
        />
      </View>
    </View>
  );
}

/** One length of time to lend for. */
export function TermCard({ term, isActive, promotion, onPress }: TermCardProps) {
  const length = isFlexible(term) ? t('invest.term_instant_access') : t('invest.days', { days: term.terms * 30 });
  return (
    <Card isActive={isActive} onPress={onPress}>
      <Card.Header isActive={isActive}>
        <Card.Text
          isActive={isActive}
          value={captionOf(term, promotion)}
          style={[styles.cardCaption, colorOf(isActive, false)]}
        />
        <Card.Text isActive={isActive} value={length} style={[styles.cardLength, colorOf(isActive)]} />
      </Card.Header>
      <Card.Footer isActive={isActive} style={styles.cardFooter}>
        <Rates term={term} isActive={isActive} promotion={promotion} />
      </Card.Footer>
    </Card>
  );
}
