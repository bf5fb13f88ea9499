import BigNumber from 'bignumber.js';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import type { VoucherProduct, VoucherVariation } from '../../../api';
import { Images } from '../../../assets/images';
import { FilledButton } from '../../../components/buttons/filledButton';
import { ActivityIndicator } from '../../../components/display/activityIndicator';
import { Image } from '../../../components/display/image';
import { Text } from '../../../components/display/text';
import { LoadFailed } from '../../../components/pages/loadFailed';
import { PickerModal } from '../../../components/pickers/pickerModal';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { Tooltips } from '../../../components/sheets/tooltips';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { useAccount } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { NotifyKyc } from '../../account/notifyKyc';
import { HoldingWithdraw, useHold } from '../../orders/holdingWithdraw';
import { PhoneSheet } from './PhoneSheet';
import { RetailerRow } from './RetailerRow';
import { useGiftCards } from './useGiftCards';
import { openDeposit, usePurchase } from './usePurchase';
import { VoucherGiftCardsStyle as styles } from './VoucherGiftCardsStyle';

interface VoucherGiftCardsProps {
  setLoading: (loading: boolean) => void;
  btnTitle?: string;
  /** Told the chosen gift card. */
  onChoose?: (variationID: number | undefined) => void;
}

const arrow = <Images.icArrowDown2 width={12} height={12} fill={Colors.doveGray2} />;

/** The shop whose cards are shown; a press offers the others. */
function RetailerField({ retailer, onPress }: { retailer?: VoucherProduct; onPress: () => void }) {
  const wrapping = useWrapping();
  return (
    <Pressable
      role="button"
      aria-label={`${t('voucher.form_retailer')}: ${retailer?.name ?? ''}`}
      onPress={onPress}
      style={({ pressed }) => [styles.field, pressed && styles.pressed]}
    >
      <View style={styles.grow}>
        <Text value="voucher.form_retailer" style={styles.label} />
        <View style={[styles.retailer, wrapping]}>
          <Image source={retailer?.logo} resizeMode="contain" style={styles.logo} />
          <Text originalValue={retailer?.name} numberOfLines={2} style={styles.name} />
        </View>
      </View>
      {arrow}
    </Pressable>
  );
}

interface AmountFieldProps {
  retailer: VoucherProduct;
  variations: VoucherVariation[];
  variation: VoucherVariation;
  onChoose: (variation: VoucherVariation) => void;
}

function AmountField({ retailer, variations, variation, onChoose }: AmountFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const wrapping = useWrapping();
  const cashBack = t('voucher.form_amount_discount', { cash_back: retailer.commission ?? 0 });
  return (
    <>
      <View style={[styles.amounts, wrapping]}>
        <Pressable
          role="button"
          aria-label={`${t('voucher.form_amount')}: ${variation.amount} USD, ${cashBack}`}
          onPress={() => setOpen(true)}
          style={({ pressed }) => [styles.field, styles.grow, wrapping && styles.whole, pressed && styles.pressed]}
        >
          <View style={styles.grow}>
            <Text value="voucher.form_amount" style={styles.label} />
            <RetailerRow retailer={retailer} variation={variation} />
          </View>
          {arrow}
        </Pressable>
        <View style={[styles.pay, wrapping && styles.whole]}>
          <Text value="voucher.form_you_pay" style={styles.label} />
          <Text originalValue={`${variation.amount} USD`} numberOfLines={1} adjustsFontSizeToFit style={styles.name} />
        </View>
      </View>
      <PickerModal
        visible={isOpen}
        title="common.select"
        options={variations}
        selectedItem={variation}
        getValueOption={(one) => (one as VoucherVariation).id}
        getLabelOption={(one) => <Option retailer={retailer} variation={one as VoucherVariation} />}
        getActiveLabelOption={(one) => <Option retailer={retailer} variation={one as VoucherVariation} isActive />}
        onCancel={() => setOpen(false)}
        onSelect={(one) => {
          setOpen(false);
          onChoose(one as VoucherVariation);
        }}
      />
    </>
  );
}
const Option = (props: { retailer: VoucherProduct; variation: VoucherVariation; isActive?: boolean }) => (
  <View style={styles.option}>
    <RetailerRow {...props} hasAmount />
  </View>
);

const cashBackOf = ({ commission }: VoucherProduct, { amount }: VoucherVariation) =>
  new BigNumber(amount)
    .times(commission ?? 0)
    .div(100)
    .toNumber();

/** What there is to pay with, and the way to more. */
function Balance({ amount }: { amount: number }) {
  const cents = useAccount('availableWithdraw');
  const isEnough = cents === undefined || amount <= Utils.getAvailableBalance(cents, false);
  return (
    <View style={styles.balance}>
      <Text
        value="voucher.form_available"
        i18nParams={{ balance: Utils.getAvailableBalance(cents) }}
        style={styles.hint}
      />
      {!isEnough && (
        <Pressable role="button" hitSlop={12} onPress={openDeposit}>
          <Text style={[styles.hint, styles.missing]}>
            <Text value="voucher.form_unavailable" style={[styles.hint, styles.missing]} />
            <Text value="voucher.form_deposit_now" style={[styles.hint, styles.link]} />
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/** Gift cards of many shops, paid from the balance. */
export function VoucherGiftCards({
  setLoading,
  btnTitle = 'voucher.form_btn_buy_now',
  onChoose,
}: VoucherGiftCardsProps) {
  const cards = useGiftCards();
  const { retailers, retailer, detail, variations, variation } = cards;
  const purchase = usePurchase(setLoading);
  const hold = useHold();
  const sheet = useRef<BottomSheetModalHandle>(null);
  const needsPhone = retailer?.retailer_type === 'amazon';

  const tell = useEffectEvent((id: number | undefined) => onChoose?.(id));
  useEffect(() => tell(variation?.id), [variation?.id]);

  const requestOf = ({ id, amount }: VoucherVariation, phone?: string) => ({
    amount,
    quantity: 1 as const,
    variation: id,
    ...(phone && { phone }),
  });
  const buy = async () => {
    if (!variation || !(await purchase.checkPurchase(variation.amount))) return;
    if (needsPhone) sheet.current?.open();
    else purchase.askCodes(requestOf(variation));
  };
  const openRetailers = () =>
    navigate(Route.VOUCHER_GROUP, { groups: retailers.data ?? [], group: retailer, onChange: cards.pick });

  if (!retailers.data) {
    return retailers.failed ? <LoadFailed onRetry={() => void retailers.reload()} /> : <ActivityIndicator />;
  }
  const shop = (
    <>
      <RetailerField retailer={retailer} onPress={openRetailers} />
      <Text value="voucher.branch_note" style={styles.note} />
    </>
  );
  // The button comes where it stays.
  if (detail.loading && !detail.data) {
    return (
      <View style={styles.container}>
        {shop}
        <ActivityIndicator />
      </View>
    );
  }
  return (
    <View style={styles.container}>
      {shop}
      {detail.failed && <LoadFailed onRetry={() => void detail.reload()} />}
      {detail.data && !variation && <Text role="status" value="voucher.sold_out" style={styles.note} />}
      {retailer && variation && (
        <>
          <AmountField retailer={retailer} variations={variations} variation={variation} onChoose={cards.choose} />
          <Balance amount={variation.amount} />
          <Text
            value="voucher.will_cashback"
            i18nParams={{ cash_back: Utils.formatCurrencyByLocale(cashBackOf(retailer, variation)) }}
            style={styles.hint}
          />
        </>
      )}
      <NotifyKyc>
        <HoldingWithdraw desc={hold.reason} />
        <FilledButton
          title={btnTitle}
          icon={<Images.icArrowTopRight />}
          corner={12}
          disabled={!variation || hold.isStopped}
          loading={purchase.busy}
          onPress={() => void buy()}
          testID="btnBuyVoucher"
        />
      </NotifyKyc>
      <View style={styles.tips}>
        {Boolean(detail.data?.instruction) && <Tooltips label="voucher.redeem_label" des={detail.data?.instruction} />}
        {Boolean(detail.data?.terms_and_conditions) && (
          <Tooltips label="voucher.term_and_condition" des={detail.data?.terms_and_conditions} />
        )}
      </View>
      <PhoneSheet
        sheet={sheet}
        title={retailer?.name}
        onSubmit={(phone) => variation && purchase.askCodes(requestOf(variation, phone))}
      />
    </View>
  );
}
