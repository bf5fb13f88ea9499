import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { SecondaryMarketServices, type VoidOrder } from '../../../api';
import { Text } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { setAlert, setToast } from '../../../store';
import { TakenStyle as styles } from './ProStyle';

/** Links and messages bring texts. */
export type ProParams = { tabIndex?: string | number; id?: string } | undefined;

const tellTaken = () =>
  setAlert(
    '',
    <View style={styles.box}>
      <Text value="pro.secondary_market.order_taken" style={styles.text} />
      <Text value="pro.secondary_market.order_taken_des" style={styles.note} />
    </View>,
    [{ text: 'common.button.ok' }],
    true,
    'info',
  );

/** Looks for the offer that a link names, once. Only the server can say that it has been taken. */
async function look(id: string): Promise<VoidOrder | undefined> {
  try {
    const [offers, isAvailable] = await Promise.all([
      SecondaryMarketServices.getOffers(),
      SecondaryMarketServices.isAvailable(id),
    ]);
    if (isAvailable) return offers.find((offer) => String(offer.borrow_id) === id);
    tellTaken();
  } catch {
    setToast({ message: 'common.error' });
  }
  return undefined;
}

/** Opens the offer that a link or a message has named. */
export function usePreselected({ route, navigation }: ScreenProps<ProParams>, select: (offer: VoidOrder) => unknown) {
  const { id, tabIndex } = route.params ?? {};
  const open = useEffectEvent(async (wanted: string) => {
    const offer = await look(wanted);
    if (offer && navigation.isFocused()) select(offer);
  });
  useEffect(() => {
    if (!id) return;
    navigation.setParams({ id: '' });
    if (tabIndex === '1') void open(String(id));
  }, [id, tabIndex, navigation]);
}
