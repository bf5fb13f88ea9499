import { NavigationEnumTypes as Route } from '../../../tables';
import { HomeAccountItem } from '../parts/HomeAccountItem';
import { HomeSection } from '../parts/HomeSection';
import { pictures } from '../pictures';

const withdrawing = { isRequired2Fa: true, checkSuspendWithdrawalTo: true, isRequiredKyc: true };

export const HomeDepositWithdraw = () => (
  <HomeSection title="home.deposit_withdraw">
    <HomeAccountItem
      title="home.deposit_fiat"
      subTitle="home.deposit"
      icon={pictures.depositFiat}
      screen={Route.DEPOSIT_FIAT}
      isRequiredKyc
      testID="btnDepositFiat"
    />
    <HomeAccountItem
      title="home.deposit_crypto"
      subTitle="home.deposit"
      icon={pictures.depositCrypto}
      screen={Route.DEPOSIT_CRYPTO}
      isRequiredKyc
      testID="btnDepositCrypto"
    />
    <HomeAccountItem
      title="home.deposit_fiat"
      subTitle="home.withdraw"
      icon={pictures.withdrawFiat}
      screen={Route.WITHDRAW}
      params={{ tabIndex: 0 }}
      {...withdrawing}
      testID="btnWithdrawFiat"
    />
    <HomeAccountItem
      title="home.deposit_crypto"
      subTitle="home.withdraw"
      icon={pictures.withdrawCrypto}
      screen={Route.WITHDRAW}
      params={{ tabIndex: 1 }}
      {...withdrawing}
      testID="btnWithdrawCrypto"
    />
  </HomeSection>
);
