import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BorrowServices, type Collateral, type TopupAddress, useLoad, useLoanCollaterals } from '../../../api';
import { ActivityIndicator, HorizontalHeader, ListEmpty, LoadFailed, QRCode, Text, Wrapper } from '../../../components';
import { CryptoManualDepositContainer } from '../../../features';
import { t } from '../../../i18n';
import { MANUAL_DEPOSIT_TYPE } from '../../../tables';
import { Colors, fontFamily, GlobalStyle, MainHorizontal, MainVertical } from '../../../theme';
import { CollateralPicker } from '../parts/CollateralPicker';

/** Coins that are sent from outside, as security for loans. */
export function TopUpContainer() {
  const coins = useLoanCollaterals();
  const [picked, setPicked] = useState<Collateral>();
  const coin = picked ?? coins.data?.[0];
  return (
    <Wrapper bgImage={false} initLoading={!coins.data && !coins.failed}>
      <HorizontalHeader title="topup.title" containerStyle={GlobalStyle.common.headerBorderBottom} />
      <View style={styles.content}>
        {!coins.data && <LoadFailed onRetry={coins.reload} />}
        {coins.data?.length === 0 && <ListEmpty description="loan_history.no_coins" />}
        {coin && (
          <>
            <CollateralPicker coins={coins.data ?? []} coin={coin} onChange={setPicked} />
            <Address coin={coin} />
          </>
        )}
      </View>
    </Wrapper>
  );
}

/** The address of this coin, and never that of another. */
function Address({ coin }: { coin: Collateral }) {
  const { data, failed, reload } = useLoad(String(coin.ID), () => BorrowServices.getTopupAddress(coin.ID));
  /** The coin whose amount has been announced. */
  const [announced, setAnnounced] = useState<Collateral['ID']>();
  if (!data) return failed ? <LoadFailed onRetry={reload} /> : <ActivityIndicator />;
  if (data.Type === MANUAL_DEPOSIT_TYPE && announced !== coin.ID) {
    return (
      <View style={styles.form}>
        <CryptoManualDepositContainer crypto={coin} handleSuccess={() => setAnnounced(coin.ID)} />
      </View>
    );
  }
  return <AddressPanel record={data} />;
}

const AddressPanel = ({ record: { Symbol: name, Address: address } }: { record: TopupAddress }) => (
  <View style={styles.panel}>
    <Text originalValue={t('topup.deposit_address', { name })} style={styles.title} />
    <Text selectable originalValue={address} style={styles.address} />
    {address && <QRCode value={address} size={130} />}
    <Text value="invest.confirm_crypto.wallet_address_detail" style={styles.text} />
    <View style={styles.note}>
      <Text value="invest.confirm_crypto.note_title" style={styles.noteTitle} />
      <Text value="invest.confirm_crypto.note_detail" style={styles.noteText} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: MainHorizontal, paddingVertical: MainVertical },
  /** It keeps its own distance from the edges. */
  form: { marginHorizontal: -MainHorizontal },
  panel: { alignItems: 'center', paddingVertical: 24, rowGap: 14 },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 16, textAlign: 'center' },
  address: { textAlign: 'center', lineHeight: 20 },
  text: { textAlign: 'center', fontSize: 13, lineHeight: 19, color: Colors.doveGray2 },
  note: { alignSelf: 'stretch', padding: 15, borderRadius: 10, backgroundColor: Colors.whiteLilac },
  noteTitle: { fontFamily: fontFamily.primary.semiBold, lineHeight: 20 },
  noteText: { marginTop: 6, fontSize: 13, lineHeight: 19, color: Colors.doveGray2 },
});
