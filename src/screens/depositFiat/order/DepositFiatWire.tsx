/*
 * Draws the instructions for paying an order by wire: the bank fields, the reference to quote and
 * a link to a guide. InvestConfirmationUsd loads the order and the list of deposit banks and
 * passes both in. getInfo turns them into one flat set of strings, from which the bank rows are
 * filled, while amount and reference come straight from the order. The panel keeps no state of its
 * own and reads only the tax country from the stored profile. It counts on a reference being
 * there, which the caller checks before drawing it.
 */
import { StyleSheet, View } from 'react-native';
import type { BankEntry, BuyOrder, OfferedPromotion } from '../../../api';
import { DepositFiatConfirmItem, Link, ParsedText, Text, Tooltips } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { writeToSupport } from '../../../platform/openLink';
import { useProfile } from '../../../store';
import { EMAIL_SUPPORT, PAYMENT_TYPE, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { DepositStyle as shared } from '../parts/DepositStyle';
import { PromotionTicket } from '../parts/PromotionTicket';
import { getInfo } from './wireDetails';

interface DepositFiatWireProps {
  /** Where wires go. */
  bankInfo: BankEntry[];
  /**
   * Gives the amount and the reference. With `new_pt_flow` it also gives the account, and then
   * `bankInfo` is not read at all.
   */
  buyOrder: BuyOrder;
  promotion?: OfferedPromotion;
}

/**
 * Serves both `valueStyle` and `copyFill` of the reference row, so one change recolours the two
 * together.
 */
const orange = '#C24E00';

function Help({ reference }: { reference: string }) {
  // Shows the article through the app's own BLOG_DETAIL route, whereas the Zelle panel hands its
  // article to `openLink`.
  const openGuide = () =>
    navigate(Route.BLOG_DETAIL, { link: Utils.getArticleLink('how-to-wire-money-to-your-account') });
  // The pill repeats the reference from the introduction and the facts, here as selectable text.
  // It goes in as `originalValue` because it is data, while the other texts are passed as
  // translation keys.
  return (
    <View style={styles.help}>
      <Text value="invest.confirm_usd.reference_number_label" style={styles.helpLabel} />
      <View style={styles.pill}>
        <Text selectable originalValue={reference} style={styles.pillText} />
      </View>
      <Text value="invest.confirm_usd.reference_number_pt_value" style={styles.helpText} />
      <Text value="invest.confirm_usd.day_transfer_label" style={[styles.helpLabel, styles.next]} />
      <Text value="invest.confirm_usd.day_transfer_value" style={styles.helpText} />
      <Link text="bank_info.confirm_ach_link" onPress={openGuide} containerStyle={styles.next} style={styles.guide} />
    </View>
  );
}

/** What a customer writes into the form of their bank to wire the dollars of an order. */
export function DepositFiatWire({ bankInfo, buyOrder, promotion }: DepositFiatWireProps) {
  const profile = useProfile();
  const wrapping = useWrapping();
  // The default stands in for undefined only, and keeps the patterns and rows below working with a
  // string.
  const { amount, payment_type, ref_number = '' } = buyOrder;
  // A field without a source comes back as '', and the rows for account address, account type and
  // SWIFT code are then left out. For example, `accountType` and `swiftCode` have no key for
  // orders with `new_pt_flow`, so such an order never shows them; the other fields keep their
  // place even when empty.
  const info = getInfo(bankInfo, buyOrder);
  // The order's own payment type counts here, not the method picked on the screen. A profile that
  // isn't there yet has no tax country, which differs from 'US', so the notice is shown in that
  // case too.
  const isForeign = payment_type === PAYMENT_TYPE.PRIMETRUST && profile?.TaxCountry !== 'US';
  // Each pattern is looked for in the translated text below. The reference is found because the
  // same `ref_number` is filled into that text; the same-day phrase is fixed English and gets its
  // weight only where the translation contains it word for word.
  const introduction = [
    { pattern: EMAIL_SUPPORT, style: shared.link, onPress: writeToSupport },
    { pattern: 'same-day wire transfer', style: shared.strong },
    { pattern: ref_number, style: shared.strong },
  ];
  // In the notice for foreign customers, the pattern takes everything from the start up to and
  // including the first full stop: of "One. Two." only "One." becomes bold. A translation without
  // a full stop would have no bold part.
  return (
    <View>
      <ParsedText parse={introduction} style={shared.text}>
        {t('invest.wire.desc', { ref_number })}
      </ParsedText>
      <PromotionTicket promotion={promotion} amount={amount} />
      <View style={shared.facts}>
        <View style={[shared.confirmRow, wrapping]}>
          <DepositFiatConfirmItem label="invest.bank_info.amount" value={Utils.formatCoins(amount, 'USD')} />
          <DepositFiatConfirmItem
            label="invest.bank_info.reference"
            value={ref_number}
            isCopy
            valueStyle={{ color: orange }}
            copyFill={orange}
          />
        </View>
        <View style={[shared.confirmRow, wrapping]}>
          <DepositFiatConfirmItem label="invest.bank_info.bank_name" value={info.accountName} />
          <DepositFiatConfirmItem label="invest.bank_info.account_number" value={info.accountNumber} isCopy />
        </View>
        <View style={[shared.confirmRow, wrapping]}>
          <DepositFiatConfirmItem label="invest.bank_info.bank_phone" value={info.bankPhone} isCopy />
          <DepositFiatConfirmItem label="invest.bank_info.account_name_1" value={info.bankName} />
        </View>
        <View style={[shared.confirmRow, wrapping]}>
          <DepositFiatConfirmItem label="invest.bank_info.bank_address" value={info.bankAddress} />
          {info.accountAddress !== '' && (
            <DepositFiatConfirmItem label="invest.bank_info.account_address" value={info.accountAddress} />
          )}
        </View>
        {info.accountType !== '' && (
          <View style={[shared.confirmRow, wrapping]}>
            <DepositFiatConfirmItem label="invest.bank_info.account_type" value={info.accountType} />
          </View>
        )}
        <View style={[shared.confirmRow, wrapping]}>
          <DepositFiatConfirmItem label="invest.bank_info.routing_number_wire" value={info.routingNumber} />
          {info.swiftCode !== '' && (
            <DepositFiatConfirmItem label="invest.bank_info.swift_code" value={info.swiftCode} />
          )}
        </View>
        <View style={[shared.confirmRow, wrapping]}>
          <Tooltips label="withdraw_fiat.intermediary_fee" labelStyle={styles.fees} des="deposit_confirm.note" />
        </View>
      </View>
      {isForeign && (
        <ParsedText parse={[{ pattern: /^[^.]+\./, style: shared.strong }]} style={styles.notice}>
          {t('deposit_fiat.non_us_deposit_pt')}
        </ParsedText>
      )}
      <Help reference={ref_number} />
    </View>
  );
}

/**
 * Only what this panel needs beyond the shared DepositStyle. `alignSelf` keeps the pill as wide as
 * its text instead of stretching it across the column, and the last two digits of '#000000A1' are
 * opacity: 161 of 255, about 63% black.
 */
const styles = StyleSheet.create({
  fees: { fontFamily: fontFamily.primary.bold, color: Colors.mariner },
  notice: { fontFamily: fontFamily.primary.italic, fontSize: 13, lineHeight: 19, color: '#9A5B00' },
  help: { marginVertical: 20 },
  helpLabel: { fontFamily: fontFamily.primary.semiBold, lineHeight: 20, color: Colors.black },
  helpText: { fontSize: 12, lineHeight: 18, color: '#000000A1' },
  next: { marginTop: 20 },
  pill: {
    alignSelf: 'flex-start',
    marginVertical: 8,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 20,
    backgroundColor: '#002FC7',
  },
  pillText: { fontFamily: fontFamily.primary.semiBold, color: Colors.white },
  guide: { fontSize: 13, lineHeight: 20, textAlign: 'center', color: Colors.mariner },
});
