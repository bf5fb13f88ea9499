import BigNumber from 'bignumber.js';
import { type ReactNode, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { useLoad, type VoucherCard, type VoucherOrder, type VoucherProduct, VoucherServices } from '../../../api';
import { Images } from '../../../assets/images';
import {
  Barcode,
  FilledButton,
  HorizontalHeader,
  Image,
  LoadFailed,
  Text,
  Tooltips,
  Wrapper,
} from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { writeToSupport } from '../../../platform/openLink';
import { useProfile } from '../../../store';
import { DATE_FORMAT, EMAIL_SUPPORT } from '../../../tables';
import { Utils } from '../../../utils';
import { VoucherCompleteStyle as styles } from './VoucherCompleteStyle';

interface VoucherCompleteParams {
  data: { id: number };
}

interface Bought {
  order: VoucherOrder;
  card: VoucherCard;
  product: VoucherProduct & { instruction?: string | null; terms_and_conditions?: string | null };
}

async function load(id: number): Promise<Bought> {
  const order = await VoucherServices.getOrder(id);
  const card = order.details?.[0];
  if (!card) throw new Error('no card in the order');
  return { order, card, product: await VoucherServices.getRetailer(card.product_id) };
}

const Rule = () => (
  <View style={styles.rule}>
    <Images.icLine width="100%" />
  </View>
);

/** The card itself: its bars for the till, and its code once it is asked for. */
function Card({ card, product }: Bought) {
  const [isShown, setShown] = useState(false);
  const { width } = useWindowDimensions();
  return (
    <>
      <Rule />
      <View style={styles.retailer}>
        <Image source={product.logo} resizeMode="contain" style={styles.logo} />
        <Text originalValue={product.name} style={styles.name} />
      </View>
      {card.pin && <Barcode value={card.pin} height={60} maxWidth={Math.min(width, 480) - 80} />}
      {isShown ? (
        <Text originalValue={card.code} selectable style={styles.code} />
      ) : (
        <FilledButton title="voucher.complete.btn_show_code" onPress={() => setShown(true)} style={styles.button} />
      )}
      <View style={styles.tips}>
        <Tooltips label="voucher.redeem_label" des={product.instruction} />
        <Tooltips label="voucher.term_and_condition" des={product.terms_and_conditions} />
      </View>
    </>
  );
}

const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <Text style={styles.fact}>
    <Text value={label} style={styles.factLabel} />
    {children}
  </Text>
);

function Receipt({ order, card }: Bought) {
  const paid = new BigNumber(card.amount ?? Number.NaN).minus(card.commission_amount ?? 0).toNumber();
  return (
    <>
      <View style={styles.section}>
        <Line label="voucher.complete.order_number">{order.reserve_id}</Line>
        <Line label="voucher.complete.place_on">{Utils.formatDate(order.created_at, `${DATE_FORMAT}, hh:mm A`)}</Line>
      </View>
      <Rule />
      <View style={styles.section}>
        <View style={styles.sum}>
          <Text value="voucher.complete.you_paid" />
          <Text value="voucher.complete.dollars" i18nParams={{ amount: Utils.formatCurrencyByLocale(paid) }} />
        </View>
        <View style={styles.sum}>
          <Text value="voucher.complete.you_received" style={styles.received} />
          <Text
            value="voucher.complete.dollars"
            i18nParams={{ amount: Utils.formatCurrencyByLocale(order.amount, 0) }}
            style={styles.received}
          />
        </View>
        <Text
          value="voucher.complete.save_desc"
          i18nParams={{ save_amount: card.commission_amount }}
          style={styles.saving}
        />
      </View>
      <Rule />
    </>
  );
}

/** A gift card that was bought, as a ticket. */
export function VoucherComplete({ route }: ScreenProps<VoucherCompleteParams>) {
  const { id } = route.params.data;
  const profile = useProfile();
  const { data: bought, loading, failed, reload } = useLoad(`order ${id}`, () => load(id));
  const { width } = useWindowDimensions();
  const ticket = Math.min(width, 480) - 30;
  return (
    <Wrapper theme="dark" initLoading={loading && !bought}>
      <View pointerEvents="none" style={styles.top}>
        <Images.bgConfirm1 width={width} height={(width * 300) / 390} />
      </View>
      <HorizontalHeader />
      <View style={[styles.ticket, { width: ticket }]}>
        <Images.bgCompleteTop width={ticket} height={(ticket * 60) / 345} />
        <View style={styles.card}>
          {bought && (
            <>
              <Text
                role="heading"
                level={1}
                value="voucher.complete.title"
                i18nParams={{ save_amount: bought.card.commission_amount }}
                style={styles.title}
              />
              <Text
                value="voucher.complete.desc"
                i18nParams={{ user_name: Utils.getUserName(profile) }}
                style={styles.desc}
              />
              <Card {...bought} />
            </>
          )}
          {failed && <LoadFailed onRetry={() => void reload()} />}
        </View>
        <View style={styles.foot}>
          <View pointerEvents="none" style={styles.paper}>
            <Images.bgCompleteBottom width="100%" height="100%" preserveAspectRatio="none" />
          </View>
          {bought && <Receipt {...bought} />}
          <View style={styles.section}>
            <Text value="voucher.complete.support" style={styles.support} />
            <Pressable role="link" hitSlop={10} onPress={() => void writeToSupport()}>
              <Text originalValue={EMAIL_SUPPORT} style={styles.mail} />
            </Pressable>
          </View>
        </View>
      </View>
      <View pointerEvents="none" style={styles.bottom}>
        <Images.bgConfirm2 width={width} height={(width * 220) / 390} />
      </View>
    </Wrapper>
  );
}
