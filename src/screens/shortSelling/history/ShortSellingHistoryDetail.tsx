import { useRef } from 'react';
import { type CaptchaHandle, useOrder } from '../../../api';
import { GoogleCaptcha, HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { isTrialOf, type OpenedPosition, ShortPosition } from '../../../features';

/** A short position on a screen of its own. Histories show it in a sheet. */
export function ShortSellingHistoryDetail({ route: { params }, navigation }: ScreenProps<OpenedPosition | undefined>) {
  const captcha = useRef<CaptchaHandle>(null);
  const order = useOrder();
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  return (
    <Wrapper bgImage={false}>
      <HorizontalHeader title="short_selling.title" />
      {params?.id && (
        <ShortPosition
          {...params}
          isTrial={isTrialOf(params.isTrial)}
          order={order}
          captcha={() => captcha.current}
          onDismiss={leave}
        />
      )}
      <GoogleCaptcha ref={captcha} />
    </Wrapper>
  );
}
