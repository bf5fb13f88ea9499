import { useState } from 'react';
import { View } from 'react-native';
import { CoinDepositServices, type Promotion, useLoad } from '../../../api';
import { Images } from '../../../assets/images';
import {
  Body,
  FilledButton,
  Footer,
  HeaderLink,
  LoadFailed,
  PromotionBanner,
  Text,
  VerticalHeader,
  Wrapper,
} from '../../../components';
import { useReturn } from '../../../components/pages/hooks';
import type { ScreenProps } from '../../../components/pages/screen';
import { BadgeReminder, CryptoCreditStyle, NotifyKYC } from '../../../features';
import { t } from '../../../i18n';
import { changeField, Form, useFormValues, useProfile } from '../../../store';
import { NavigationEnumTypes as Route, USER_ACTIONS } from '../../../tables';
import { Colors, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { Amounts } from './Amounts';
import { BorrowStyle as styles } from './BorrowStyle';
import { followAmount } from './follow';
import { type BorrowValues, form } from './form';
import { BorrowNoteHidden30day, FirstBorrowReward, Staking } from './notes';
import {
  checkBorrowReferralPromotion,
  checkPromotionDate,
  getPromotionItem,
  isPromoted,
  loweredRate,
} from './promotions';
import { TermCard } from './TermCard';
import { type CollateralCoin, useBorrow } from './useBorrow';

/** Links send texts. */
const isTrue = (value: boolean | string | undefined) => Boolean(value) && value !== 'false';

/** How many dollars to borrow, against which coin, for how long, and in what they are paid out. */
export function Borrow({ navigation, route }: ScreenProps<{ isolated?: boolean | string } | undefined>) {
  const [isIsolated, setIsolated] = useState(isTrue(route.params?.isolated));
  const isNarrow = useNarrow();
  const offer = useBorrow((credit) => followAmount({ credit, isIsolated }));
  const { coins, terms, promotions, reward } = offer;
  const { collateralType: coin, receivedCurrency, termRate } = useFormValues(form);
  const line = { credit: offer.credit.data, isIsolated };
  const room = useLoad(`collateral-remain-holding ${coin?.ID}`, async () =>
    coin ? CoinDepositServices.getRemainingCap(coin.ID) : undefined,
  );
  // Others borrow against it, too.
  useReturn(() => void room.reload());
  const isFull = room.data === 0;

  const isolate = (next: boolean) => {
    setIsolated(next);
    followAmount({ ...line, isIsolated: next });
  };
  const pickCoin = (next: CollateralCoin) => {
    changeField(form, 'collateralType', next);
    isolate(isPromoted(promotions, next.Symbol));
  };
  const pickPromoted = ({ key }: Promotion) => {
    const found = coins.find((one) => one.Symbol === key);
    if (found) pickCoin(found);
  };
  const promotionOn = (months: number) => {
    const found = getPromotionItem(promotions, { terms: months, symbol: coin?.Symbol, isIsolated });
    return checkPromotionDate(found) ? found : undefined;
  };

  const isComplete = Boolean(coin && receivedCurrency && termRate);
  const submit = (values: BorrowValues) => {
    if (!offer.isFresh || isFull || !isComplete) return;
    navigation.setParams({ logUserAction: USER_ACTIONS.BORROW.borrow });
    const { termRate: term } = values;
    const promotion = promotionOn(term.terms);
    const isFree = checkBorrowReferralPromotion(reward, term.terms);
    const lowered = promotion ? loweredRate(term.rate, promotion) : term.rate;
    navigation.navigate(Route.BORROW_CONFIRM, {
      values: { ...values, termRate: { ...term, rate: isFree ? 0 : lowered } },
      isIsolated,
      promotion,
      IsRefereeFirstFeeRate: reward && isFree,
    });
  };

  const isVerified = Utils.isKyc(useProfile()?.VerifiedLevel);
  const button = (
    <Footer containerStyle={CryptoCreditStyle.bottomBar}>
      <FilledButton
        title="borrow.borrow_cash"
        icon={<Images.icArrowTopRight width={14} height={14} fill={Colors.white} />}
        disabled={isFull || !isComplete}
        // Prices and credit of the last visit are no offer.
        loading={!offer.isFresh}
        submits={form}
        testID="btnBorrow"
      />
    </Footer>
  );
  return (
    <Wrapper initLoading={!offer.isReady} footer={isVerified && button}>
      <VerticalHeader
        title="borrow.title"
        subtitle="borrow.detail"
        right={<HeaderLink text="common.history" onPress={() => navigation.navigate(Route.LOAN_HISTORY)} />}
      />
      {promotions.length > 0 && (
        <View>
          <PromotionBanner
            promotions={promotions}
            onPress={(one) => pickPromoted(one as Promotion)}
            contentContainerStyle={styles.banner}
          />
        </View>
      )}
      <Form name={form} touchOnChange onSubmit={submit}>
        <Body containerStyle={CryptoCreditStyle.body}>
          <FirstBorrowReward reward={reward} />
          <Amounts offer={offer} line={line} isFull={isFull} onIsolate={isolate} onPickCoin={pickCoin} />
          <View style={CryptoCreditStyle.group}>
            <Text value="borrow.term" style={CryptoCreditStyle.label} />
            <View role="radiogroup" aria-label={t('borrow.term')} style={CryptoCreditStyle.terms}>
              {terms.map((term) => (
                <View key={term.term_days} style={[CryptoCreditStyle.term, isNarrow && CryptoCreditStyle.wholeTerm]}>
                  <TermCard
                    term={term}
                    isActive={term.terms === termRate?.terms}
                    promotion={promotionOn(term.terms)}
                    isFree={checkBorrowReferralPromotion(reward, term.terms)}
                    onPress={() => changeField(form, 'termRate', term)}
                  />
                </View>
              ))}
            </View>
            {terms.length === 0 && <LoadFailed onRetry={() => void offer.reserves.reload()} />}
          </View>
          <Staking coin={coin} />
          <BorrowNoteHidden30day />
          <View style={styles.end}>
            <BadgeReminder type="borrow" />
            {!isVerified && <NotifyKYC />}
          </View>
        </Body>
      </Form>
    </Wrapper>
  );
}
