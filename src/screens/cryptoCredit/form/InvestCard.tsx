import { StyleSheet } from 'react-native';
import type { TermSetting } from '../../../api';
import { Card, promotionColor, Tooltips } from '../../../components';
import { t, tText } from '../../../i18n';
import { useAccount } from '../../../store';
import { TERM_DEPOSIT } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';

interface InvestCardProps {
  item: TermSetting & { from_date?: string; to_date?: string };
  isActive: boolean;
  onChange: (item: TermSetting) => void;
}

/** A moment as the clocks show it where the customer is. */
function clockTime(date: string | undefined, timeZone: string | undefined): string {
  if (!date) return '';
  const pattern = 'MMM DD, YYYY HH:mm A';
  try {
    // Sweden writes a date as every engine reads it.
    return Utils.formatDate(new Date(date).toLocaleString('sv-SE', { timeZone }), pattern);
  } catch {
    return Utils.formatDate(date, pattern);
  }
}

/** What speaks for a term, with its explanation. */
function noteOf({ note, terms_code, referralReward }: TermSetting): { label?: string; des?: string } {
  if (note) return { label: tText(note) };
  if (terms_code) return { label: 'invest.limited_time_only', des: 'invest.limited_time_only_desc' };
  if (!referralReward) return {};
  return {
    label: 'referral.promotion_us.invest_promotion_title',
    des: 'referral.promotion_us.invest_promotion_desc',
  };
}

/** One length of time to borrow for, with its rate. */
export function InvestCard({ item, isActive, onChange }: InvestCardProps) {
  const timezone = useAccount('infoLocation')?.timezone;
  const { label, des } = noteOf(item);
  const isFlexible = item.type === TERM_DEPOSIT;
  const length = isFlexible ? t('invest.term_instant_access') : t('crypto_credit.days', { days: item.terms * 30 });
  return (
    <Card isActive={isActive} onPress={() => onChange(item)}>
      <Card.Header isActive={isActive} style={styles.header}>
        {label && (
          <Tooltips
            label={label}
            labelStyle={[styles.note, isActive && styles.noteActive]}
            des={des}
            desValues={{ from_date: clockTime(item.from_date, timezone), date: clockTime(item.to_date, timezone) }}
          />
        )}
        <Card.Text isActive={isActive} value={length} style={[styles.length, isActive && styles.active]} />
      </Card.Header>
      <Card.Footer isActive={isActive} style={styles.footer}>
        <Card.Text
          isActive={isActive}
          value={`${item.rate}% ${isFlexible ? 'APY' : 'APR'}`}
          style={[styles.rate, isActive && styles.active]}
        />
      </Card.Footer>
    </Card>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 50 },
  // Cards of one row end together.
  footer: { flexGrow: 1 },
  note: { fontFamily: fontFamily.primary.medium, fontSize: 12, lineHeight: 16, color: promotionColor },
  noteActive: { color: '#FFCE7A' },
  length: { fontFamily: fontFamily.primary.bold, fontSize: 15, lineHeight: 22, color: Colors.primary },
  rate: { color: Colors.primary },
  active: { color: Colors.white },
});
