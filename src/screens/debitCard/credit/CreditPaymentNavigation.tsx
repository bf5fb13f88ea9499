import { useState } from 'react';
import { ScreenStack, type ScreenTable } from '../../../components/pages/screen';
import { store } from '../../../store';
import { Utils } from '../../../utils';

/** Where credit of the card is paid back: for people in the United States. */
export function CreditPaymentNavigation({ screens }: { screens: ScreenTable }) {
  const [ordered] = useState(() => {
    const { userProfile, infoLocation } = store.getState().account;
    const first = Utils.isUserUS(userProfile, infoLocation) ? 'CREDIT' : 'APTO_NON_US';
    return { [first]: screens[first], ...screens };
  });
  return <ScreenStack screens={ordered} />;
}
