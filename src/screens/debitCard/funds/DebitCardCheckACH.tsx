import { StyleSheet, View } from 'react-native';
import { type PendingDeposit, useCardRecord } from '../../../api';
import { ParsedText, RadioButton, Tooltips } from '../../../components';
import { t } from '../../../i18n';
import { useProfile } from '../../../store';
import { DATE_FORMAT } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';

/** "confirm" once the customer has agreed. */
export type AchConfirmation = '' | 'confirm';

interface DebitCardCheckACHProps {
  value: AchConfirmation;
  onConfirm: (value: AchConfirmation) => void;
}

const bold = (...texts: (string | number | undefined)[]) =>
  texts.flatMap((text) => (text ? [{ pattern: String(text), style: styles.bold }] : []));

/** "• $600 from Harbor Bank ..." */
function Deposit({ amount, institution_name, account_mask, settled_at }: PendingDeposit) {
  const date = Utils.formatDate(Utils.timeOf(settled_at), `${DATE_FORMAT} hh:mm A`);
  return (
    <ParsedText
      parse={[{ pattern: /\$[\d.,]*/, style: styles.bold }, ...bold(date, account_mask)]}
      style={[styles.text, styles.deposit]}
    >
      {t('apto.ach_limit.deposit', {
        amount: Utils.formatDollars(amount),
        bank: institution_name,
        mask: account_mask,
        date,
      })}
    </ParsedText>
  );
}

/**
 * Money from a bank can be called back for some days. Tells how much of it can be put on the card today, and has the
 * customer agree.
 */
export function DebitCardCheckACH({ value, onConfirm }: DebitCardCheckACHProps) {
  const profile = useProfile();
  const { details = [], credit_score = 0, amount, start_date } = useCardRecord('available_balance') ?? {};
  if (details.length === 0) return null;

  const points = t(Number(credit_score) > 1 ? 'apto.ach_limit.points' : 'apto.ach_limit.point', {
    score: Number(credit_score) || 0,
  });
  const today = Utils.formatDollars(amount);
  const time = Utils.formatDate(Utils.timeOf(start_date), 'hh:mm A');
  return (
    <View>
      <View style={styles.box}>
        <Tooltips
          theme="dark"
          label="apto.ach_limit.credit_score"
          labelValues={{ point: points }}
          labelStyle={styles.text}
          des="apto.ach_limit.credit_score_desc"
        />
        <ParsedText parse={bold(today)} style={styles.text}>
          {t('apto.ach_limit.aval_balance_today', { amount: today })}
        </ParsedText>
        <ParsedText parse={bold(time)} style={styles.text}>
          {t('apto.ach_limit.time_reset', { date: time })}
        </ParsedText>
        <ParsedText style={styles.text}>{t('apto.ach_limit.title')}</ParsedText>
        {details.map((deposit, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two deposits can be alike, and they keep their places
          <Deposit key={index} {...deposit} />
        ))}
      </View>
      {profile?.TwoFAOn === true && (
        <RadioButton
          role="checkbox"
          id="confirm"
          value={value}
          label="apto.ach_limit.confirm"
          textContainerStyle={styles.agree}
          radioContainerStyle={Boolean(value) && styles.agreed}
          onPress={() => onConfirm(value ? '' : 'confirm')}
          containerStyle={styles.tick}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { rowGap: 8, padding: 15, borderRadius: 12, backgroundColor: '#23242B' },
  text: { fontSize: 13, lineHeight: 18, color: Colors.cadetBlue },
  bold: { fontFamily: fontFamily.primary.bold, color: Colors.white },
  deposit: { marginBottom: 2 },
  tick: { marginTop: 12 },
  /** The blue alone could hardly be seen here. */
  agreed: { borderColor: Colors.white },
  agree: { fontSize: 13, lineHeight: 18, color: Colors.white },
});
