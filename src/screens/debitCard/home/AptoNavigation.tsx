import { useEffect, useState } from 'react';
import { forgetCardRecords, keepCardRecord } from '../../../api';
import { ScreenStack, type ScreenTable } from '../../../components/pages/screen';
import { store, type UserProfile, useProfile } from '../../../store';
import { Utils } from '../../../utils';
import { firstScreen } from './firstScreen';

/** Where the customer lives, as their card will be registered. */
function addressOf(profile: Partial<UserProfile>) {
  const address = {
    street: profile.AddressStreet1,
    city: profile.AddressCity,
    country: profile.AddressCountry,
    zip_code: profile.AddressPostalCode,
    region: profile.AddressRegion,
  };
  return { ...address, full_address: Utils.getAddress(address) };
}

/** The debit card's own screens. Which one comes first is decided when they are opened, and stays. */
export function AptoNavigation({ screens }: { screens: ScreenTable }) {
  const [ordered] = useState(() => {
    const { userProfile, infoLocation } = store.getState().account;
    const first = firstScreen(userProfile, infoLocation);
    return { [first]: screens[first], ...screens };
  });

  useEffect(() => {
    forgetCardRecords('verification');
  }, []);

  // Another phone number is no other address: what was chosen for the card stays until the profile's own has changed.
  const address = JSON.stringify(addressOf(useProfile() ?? {}));
  useEffect(() => {
    keepCardRecord('address', JSON.parse(address));
  }, [address]);

  return <ScreenStack screens={ordered} />;
}
