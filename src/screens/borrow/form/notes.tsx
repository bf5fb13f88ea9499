/*
 * Holds three notes around the loan form, each of which decides for itself whether it shows and
 * returns null otherwise, so a caller needs no check of its own. The platform splits two of them:
 * the reward is left out on iOS, and the note about the hidden term appears only there. Staking
 * writes its switch straight into the shared form and reads the same field back to word the line
 * below it.
 */
import Tag from 'lucide-react-native/icons/badge-percent';
import { View } from 'react-native';
import type { Collateral, RefereeFirstBorrow } from '../../../api';
import { Image, ParsedText, Text, Toggle } from '../../../components';
import { t } from '../../../i18n';
import { device } from '../../../platform/device';
import { openLink } from '../../../platform/openLink';
import { settings } from '../../../settings';
import { Field, useFormValue } from '../../../store';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { BorrowStyle as styles } from './BorrowStyle';
import { form } from './form';

const isApple = device.os === 'ios';

/** What a friend's invitation gives for the first loan. */
export function FirstBorrowReward({ reward }: { reward?: RefereeFirstBorrow }) {
  // Only a Valid of exactly true passes, so a missing reward or FreeRate ends here too and the
  // lines below can read both.
  if (isApple || reward?.FreeRate?.Valid !== true) return null;
  const { TagImage } = reward.FreeRate;
  return (
    <View style={styles.reward}>
      {TagImage ? (
        <Image source={TagImage} resizeMode="contain" style={styles.rewardPicture} />
      ) : (
        <Tag size={56} strokeWidth={1.2} color={Colors.mariner} />
      )}
      <ParsedText
        parse={[{ pattern: '0% APR, $1 with a Borrower badge', style: styles.strong }]}
        style={styles.rewardText}
      >
        {t('borrow.first_borrow_promotion', { borrow_reward_amount: Utils.formatAmount(reward.Reward?.Amount) })}
      </ParsedText>
    </View>
  );
}

/** Some coins can be staked while they secure a loan. */
export function Staking({ coin }: { coin?: Collateral }) {
  // Read before the early return, because hooks have to run in the same order when the coin
  // changes to one without staking.
  const isOn = useFormValue(form, 'isStaking');
  if (!coin?.IsStaking) return null;
  return (
    <View style={styles.staking}>
      <Field
        form={form}
        name="isStaking"
        component={Toggle}
        label="borrow.discount_staking"
        labelValues={{ discount: Utils.formatNumber(coin.StakingDiscountRate ?? 0) }}
        labelStyle={styles.stakingLabel}
      />
      <Text value={isOn ? 'borrow.enabled_staking' : 'borrow.disabled_staking'} style={styles.note} />
    </View>
  );
}

/** Apple's shop allows no loans of a month: they can be had on the web site. */
export function BorrowNoteHidden30day() {
  if (!isApple) return null;
  // The same string goes into the translated text and into the pattern; if the two differed,
  // nothing in the text could be pressed.
  const link = `${settings.DOMAIN_URL}crypto-backed-loan`;
  return (
    <ParsedText
      parse={[{ pattern: link, style: styles.link, onPress: () => openLink(link) }]}
      style={[styles.note, styles.bottomNote]}
    >
      {t('borrow.note_hidden_30day', { link })}
    </ParsedText>
  );
}
