import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type BuyOrder, DepositServices, useLoad } from '../../../api';
import {
  Body,
  ConfirmationHeader,
  HorizontalHeader,
  LoadFailed,
  InvestConfirmationCryptoStyle as look,
  Text,
  Wrapper,
} from '../../../components';
import type { TextKey, TextValues } from '../../../i18n';

export interface PaymentParams {
  /** Of the order that is to be paid. */
  id: number | string;
  /** It is looked at, not just placed. */
  isViewDetail?: boolean;
}

export type PaidOrder = BuyOrder & Required<Pick<BuyOrder, 'fiat_amount' | 'fiat_currency'>>;

interface PaymentFrameProps {
  params: PaymentParams;
  detailOf: (order: PaidOrder) => string;
  children: (order: PaidOrder) => ReactNode;
}

/** How an order is paid. Another order starts empty: nobody may send money for one to the address of another. */
export function PaymentFrame({ params: { id }, detailOf, children }: PaymentFrameProps) {
  const {
    data: order,
    loading,
    reload,
  } = useLoad(String(id), async (): Promise<PaidOrder> => {
    const found = await DepositServices.getOrder(id);
    return { ...found, fiat_amount: found.fiat_amount ?? 0, fiat_currency: found.fiat_currency ?? '' };
  });
  return (
    <Wrapper theme="dark" initLoading={loading && !order}>
      <HorizontalHeader />
      {order ? (
        <>
          <ConfirmationHeader detail={detailOf(order)} />
          <Body containerStyle={styles.body}>{children(order)}</Body>
        </>
      ) : (
        <LoadFailed theme="dark" onRetry={reload} />
      )}
    </Wrapper>
  );
}

interface NoteProps {
  title: TextKey;
  detail: TextKey;
  values?: TextValues;
}

export const Note = ({ title, detail, values }: NoteProps) => (
  <View style={styles.note}>
    <Text value={title} i18nParams={values} style={look.noteTitle} />
    <Text value={detail} i18nParams={values} style={look.noteDetail} />
  </View>
);

/** Prices move: an order waits for its payment only so long. */
export const TimeLimit = () => (
  <Note title="invest.confirm_crypto.note_title" detail="invest.confirm_crypto.note_detail" />
);

const styles = StyleSheet.create({
  body: { gap: 20, paddingTop: 24, paddingBottom: 30 },
  note: { gap: 5 },
});
