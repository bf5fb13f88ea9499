/*
 * Shows at most one status for a bank, chosen in a fixed order from its verification status and
 * its default flag, and beside it a separate tag when the bank is blacklisted. The colours of the
 * status follow the card it lies on. The button for verifying calls back to the host, which knows
 * the way to the bank.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components/display/text';
import { Tooltips } from '../../../components/sheets/tooltips';
import { VERIFY_BANK_STATUS } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { needsCustomer } from '../bankLink';
import type { CardBank } from './types';

interface BankStatusProps {
  bank: CardBank;
  /** On a blue card. */
  isActive: boolean;
  /** Leads to the bank; nothing until the way there is ready. */
  onVerify?: () => void;
}

/** What there is to know of a linked bank: who has to do something about it, or that it is the default one. */
export function BankStatus({ bank, isActive, onVerify }: BankStatusProps) {
  const { VerificationStatus, IsDefault, IsBlacklist, InstitutionName } = bank;
  // Shared by the label and icon of the pending tag and by the default text, so that they stay
  // legible on either card. The blacklist tag leaves it out, because it brings its own background.
  const color = isActive ? Colors.white : Colors.mineShaft4;
  const tagText = [styles.tagText, { color }];
  const tag = [styles.tag, isActive && styles.tagOnBlue];

  // The first case that fits wins, so the order matters: a default bank in PENDING_MANUAL gets the
  // verify button and no star. When none fits this stays null, and the minHeight of the row keeps
  // its place.
  let status: ReactNode = null;
  if (VerificationStatus === VERIFY_BANK_STATUS.PENDING_AUTOMATIC) {
    status = (
      <Tooltips
        label="bank_info.verifying"
        des="bank_info.verifying_des"
        labelStyle={tagText}
        iconColor={color}
        btnStyle={tag}
      />
    );
  } else if (needsCustomer(bank)) {
    // Covers both a sign-in that is required again and PENDING_MANUAL. Without onVerify the button
    // stays visible, but dimmed and disabled. The hitSlop of 10 makes a button 26 high answer to
    // touches over a height of 46.
    status = (
      <Pressable
        role="button"
        disabled={!onVerify}
        hitSlop={10}
        onPress={onVerify}
        style={({ pressed }) => [styles.verify, (pressed || !onVerify) && styles.dimmed]}
      >
        <Text value="bank_info.btn_verify" style={styles.verifyText} />
      </Pressable>
    );
  } else if (IsDefault) {
    // Reached only when neither verification case applied: what has to be done about a bank goes
    // before what it is.
    status = (
      <View style={styles.default}>
        <Images.icStar width={13} height={13} fill={Colors.buttercup} />
        <Text value="bank_info.is_default" style={[styles.defaultText, { color }]} />
      </View>
    );
  }
  // IsBlacklist is looked at apart from the status, so a blacklisted default bank shows the star
  // and the tag side by side.
  return (
    <View style={styles.row}>
      {status}
      {IsBlacklist && (
        <Tooltips
          label="bank_info.disabled"
          des="bank_info.disabled_desc"
          desValues={{ bank_name: InstitutionName }}
          labelStyle={[styles.tagText, styles.disabledText]}
          iconColor={Colors.doveGray2}
          btnStyle={[styles.tag, styles.disabled]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10, minHeight: 26 },
  tag: { minHeight: 24, paddingHorizontal: 9, borderRadius: 12, backgroundColor: '#2164DD1F' },
  tagOnBlue: { backgroundColor: '#FFFFFF38' },
  tagText: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 10,
    lineHeight: 14,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
  },
  verify: {
    minHeight: 26,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 13,
    backgroundColor: Colors.buttercup,
  },
  verifyText: { fontFamily: fontFamily.primary.semiBold, fontSize: 12, lineHeight: 16, color: Colors.primary },
  dimmed: { opacity: 0.6 },
  default: { flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  defaultText: { fontFamily: fontFamily.primary.medium, fontSize: 12, lineHeight: 16 },
  disabled: { backgroundColor: Colors.dreltmercury },
  disabledText: { color: Colors.doveGray2 },
});
