import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { type CryptoExternalAddress, SavedAddressServices, useOrder, useSavedAddresses } from '../../../api';
import { Images } from '../../../assets/images';
import { askYes, HorizontalHeader, Image, ListEmpty, LoadFailed, Text, Wrapper } from '../../../components';
import { t } from '../../../i18n';
import { tellDone, tellPlainly } from '../../../store';
import { Colors, fontFamily, GlobalStyle, getHeightBottomSpace, MainHorizontal } from '../../../theme';

function AddressRow({ item, onRemove }: { item: CryptoExternalAddress; onRemove: () => void }) {
  const { Name, Address, Memo, Network, Symbol: symbol, IconURL } = item;
  return (
    <View style={styles.row}>
      {IconURL ? <Image source={IconURL} style={styles.icon} /> : null}
      <View style={styles.texts}>
        <Text style={styles.symbol}>
          {symbol}
          {Network ? <Text originalValue={` (${Network})`} style={styles.network} /> : null}
        </Text>
        <Text originalValue={Address} style={styles.address} />
        {Memo ? <Text originalValue={Memo} style={styles.memo} /> : null}
        <Text originalValue={Name} style={styles.name} />
      </View>
      <Pressable
        role="button"
        aria-label={`${t('save_wallet_address.remove')}: ${Name || Address}`}
        onPress={onRemove}
        style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
      >
        <Images.icCancel width={16} height={16} fill={Colors.gray} />
      </Pressable>
    </View>
  );
}

/** The wallets that the customer has saved. */
export function AddressBook() {
  const { data: addresses, failed, reload } = useSavedAddresses();
  const { busy, send } = useOrder();

  const onConfirmAddress = async ({ ID }: CryptoExternalAddress) => {
    const des = 'account_detail.address_book.confirm_delete';
    if (!(await askYes({ des, yes: 'common.button.ok', no: 'common.button.cancel' }))) return;
    await send(SavedAddressServices.remove(ID), ({ result }) => {
      result === 'done' ? tellDone('save_wallet_address.deleted') : tellPlainly('common.error');
    });
  };

  return (
    <Wrapper bgImage={null} scrollEnabled={false} initLoading={!addresses && !failed} loading={busy}>
      <HorizontalHeader
        title="account_detail.address_book.title"
        containerStyle={GlobalStyle.common.headerBorderBottom}
      />
      {!addresses && <LoadFailed onRetry={reload} />}
      {addresses && (
        <FlatList
          data={addresses}
          keyExtractor={(_item, index) => `address-${index}`}
          renderItem={({ item }) => <AddressRow item={item} onRemove={() => void onConfirmAddress(item)} />}
          contentContainerStyle={styles.list}
          ListEmptyComponent={<ListEmpty description="account_detail.address_book.no_record" />}
        />
      )}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: getHeightBottomSpace() },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: MainHorizontal,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gallery,
  },
  icon: { width: 30, height: 30, borderRadius: 15, marginRight: 14 },
  texts: { flex: 1, rowGap: 3 },
  symbol: { fontSize: 15, fontFamily: fontFamily.primary.semiBold },
  network: { fontSize: 13, color: '#6B6F7E' },
  address: { fontSize: 13, lineHeight: 18 },
  memo: { fontSize: 13, color: Colors.mariner },
  name: { fontSize: 13, color: '#6B6F7E' },
  remove: { width: 56, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
