import { useState } from 'react';
import { ScreenStack, type ScreenTable } from '../../../components/pages/screen';
import { store } from '../../../store';
import { firstRoute } from '../rules';
import { type IdentityParams, NextScreenContext } from './nextScreen';

interface SubmitKYCNavigationProps {
  screens: ScreenTable;
  route: { params: IdentityParams | undefined };
}

/** The screens of the identity check, over each other. */
export function SubmitKYCNavigation({ screens, route }: SubmitKYCNavigationProps) {
  const { nextScreen, nextParams } = route.params ?? {};
  const [ordered] = useState(() => {
    const first = firstRoute(store.getState().account.userProfile);
    return { [first]: screens[first], ...screens };
  });
  return (
    <NextScreenContext value={{ nextScreen, nextParams }}>
      <ScreenStack screens={ordered} />
    </NextScreenContext>
  );
}
