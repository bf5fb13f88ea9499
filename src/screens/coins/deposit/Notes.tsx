/*
 * Draws the card of notes that goes with a coin deposit, from the coin and from what has been
 * announced so far. The heading depends on whether the coin earns interest, and the service time
 * on whether there is an amount. The link for handing in a transaction needs both an amount and a
 * handler, so a caller that passes only one of them gets no link.
 */
import { View } from 'react-native';
import type { DepositedCoin } from '../../../api';
import { ParsedText, Text } from '../../../components';
import { t } from '../../../i18n';
import { Utils } from '../../../utils';
import { CryptoDepositStyle as styles } from './CryptoDepositStyle';
import { flexRateOf, interestCapOf } from './coinTexts';

interface NotesProps {
  coin: DepositedCoin;
  /** What has been announced. */
  amount?: string;
  /** Takes the name of the transfer that was made for it. */
  openTxHash?: () => void;
}

/** When the coins will be there, and what earns. */
export function Notes({ coin, amount, openTxHash }: NotesProps) {
  // Undefined where the coin earns nothing or has no maximum, which leaves the warning box out.
  const interestCap = interestCapOf(coin);
  const link = { pattern: 'please submit your transaction here', style: styles.link, onPress: openTxHash };
  return (
    <View style={[styles.card, styles.notes]}>
      <Text
        role="heading"
        value={flexRateOf(coin) > 0 ? 'crypto_invest.note_title' : 'invest.confirm_crypto.note_title'}
        style={styles.noteTitle}
      />
      <Text
        value="invest.confirm_crypto.note_title_bellow"
        i18nParams={{ time: Utils.getServiceTime(coin, Boolean(amount)) }}
        style={[styles.note, styles.italic]}
      />
      {amount && <Text value="invest.confirm_crypto.note_detail" style={styles.note} />}
      {interestCap && (
        <View style={styles.warning}>
          <Text originalValue={interestCap} style={styles.warningText} />
        </View>
      )}
      {amount && openTxHash && (
        <View style={styles.warning}>
          <ParsedText parse={[link]} style={styles.warningText}>
            {t('crypto_detail.enter_txn_hash')}
          </ParsedText>
        </View>
      )}
    </View>
  );
}
