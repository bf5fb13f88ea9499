import { useState } from 'react';
import type { CryptoDepositParams } from '../../../api';
import { HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { CryptoManualDepositContainer } from '../../../features';
import { NavigationEnumTypes as Route } from '../../../tables';
import { GlobalStyle } from '../../../theme';

interface CryptoManualDepositParams extends CryptoDepositParams {
  /** Stands for `detail` where there is none. */
  crypto?: CryptoDepositParams['detail'];
}

/** Announces how much of a coin somebody is going to send. The address comes next. */
export function CryptoManualDeposit({ navigation, route }: ScreenProps<CryptoManualDepositParams>) {
  const { detail, crypto } = route.params;
  const [loading, setLoading] = useState(false);
  return (
    <Wrapper bgImage={false} enabledAvoidKeyboard={false} scrollEnabled={false} loading={loading}>
      <HorizontalHeader title="crypto_manual_deposit.title" containerStyle={GlobalStyle.common.headerBorderBottom} />
      <CryptoManualDepositContainer
        crypto={detail ?? crypto}
        setLoading={setLoading}
        handleSuccess={(amount, depositId) => {
          // Whoever has left meanwhile is not led back.
          if (!navigation.isFocused()) return;
          navigation.replace(Route.CRYPTO_DEPOSIT, { ...route.params, detail: detail ?? crypto, amount, depositId });
        }}
      />
    </Wrapper>
  );
}
