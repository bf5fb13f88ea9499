import { useEffect, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { type BuyOrder, type CaptchaHandle, DepositServices, useOrder } from '../../../api';
import { Images } from '../../../assets/images';
import {
  Body,
  FilledButton,
  Footer,
  GoogleCaptcha,
  HeaderLink,
  LoadFailed,
  PromotionBanner,
  Text,
  Tooltips,
  VerticalHeader,
  Wrapper,
} from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { BadgeReminder, NotifyKYC } from '../../../features';
import { t } from '../../../i18n';
import { openLink } from '../../../platform/openLink';
import { settings } from '../../../settings';
import { changeField, Form, readForm, resetForm, useCached, useFormValue, useProfile } from '../../../store';
import { PAYMENT_TYPE, NavigationEnumTypes as Route, USER_ACTIONS } from '../../../tables';
import { Colors, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { form } from '../form';
import { bannerOf, covers, initialTerm, isFirstInvest, isFlexible, recommendedFirst, type Term } from '../terms';
import { balanceOf } from './amount';
import { InvestStyle } from './InvestStyle';
import { type Offer, useOffer } from './offer';
import { AmountForm } from './parts/AmountForm';
import { TermCard } from './parts/TermCard';
import { tellDeposit } from './tellDeposit';
import { tellIdle } from './tellIdle';

const { INVEST_CONFIRMATION, INVESTMENT_HISTORY } = Route;
const isSame = (one: Term, other?: Term) => one.terms === other?.terms && String(one.rate) === String(other.rate);

/**
 * What was typed and chosen before another try stays. What stood there from the start is nobody's choice: a promotion that
 * comes late can still recommend another term.
 */
function startForm({ terms, promotion }: Offer) {
  const { values, touched } = readForm(form);
  const { amount, termRate } = values;
  const isBegun = touched.amount || touched.termRate;
  const chosen = isBegun && termRate && terms.find((term) => term.terms === termRate.terms);
  resetForm(form, { amount: '', termRate: initialTerm(terms, promotion), promotion });
  if (amount) changeField(form, 'amount', amount);
  if (chosen) changeField(form, 'termRate', chosen);
}

/** Where dollars are lent: for a fixed term from the balance, or with instant access as a new deposit. */
export function Invest({ navigation }: ScreenProps) {
  const profile = useProfile();
  const balance = balanceOf(useCached('profileInterest'));
  const term = useFormValue(form, 'termRate');
  const captcha = useRef<CaptchaHandle>(null);
  const order = useOrder();
  const offer = useOffer();
  useEffect(() => {
    if (offer.data) startForm(offer.data);
  }, [offer.data]);

  const { terms = [], promotion, isIncomplete } = offer.data ?? {};
  const isFixed = term !== undefined && !isFlexible(term);
  const isVerified = Utils.isKyc(profile?.VerifiedLevel);
  const canLend = isVerified || (isFixed && balance?.gt(0));
  const isFirst = isFirstInvest(promotion) && covers(promotion, term);

  const submit = ({ amount }: { amount: string }) => {
    if (!term || offer.loading) return;
    if (!isFlexible(term)) {
      navigation.setParams({ logUserAction: USER_ACTIONS.INVEST.invest });
      return navigation.navigate(INVEST_CONFIRMATION);
    }
    navigation.setParams({ logUserAction: USER_ACTIONS.DEPOSIT.depositFiat });
    const deposit = { amount, payment_type: PAYMENT_TYPE.FIAT };
    void order.send<BuyOrder>(DepositServices.orderOf(deposit, captcha.current), (outcome) =>
      tellDeposit(outcome, navigation),
    );
  };

  const isNarrow = useNarrow();
  // With large letters or in a low window it would hide what is to be filled in.
  const isInPage = useWindowDimensions().height < 480 || isNarrow;
  const reminder = <BadgeReminder type={isFixed ? 'invest' : 'deposit'} />;
  const footer = (
    <Footer containerStyle={InvestStyle.footer}>
      {!isInPage && reminder}
      {canLend ? (
        <FilledButton
          title="invest.invest_now"
          icon={<Images.icArrowTopRight width={14} height={14} fill={Colors.white} />}
          disabled={!term}
          // Rates and promotions of the last visit are no offer.
          loading={order.busy || offer.loading}
          submits={form}
          testID="btnInvest"
        />
      ) : (
        <NotifyKYC />
      )}
    </Footer>
  );
  return (
    <Wrapper isDetectUser onAction={tellIdle} initLoading={!offer.data} loading={order.busy} footer={footer}>
      <VerticalHeader
        title="invest.title"
        subtitle="invest.slogan"
        right={<HeaderLink text="common.history" onPress={() => navigation.navigate(INVESTMENT_HISTORY)} />}
      />
      {promotion && !isFirstInvest(promotion) && (
        <View>
          <PromotionBanner promotions={[bannerOf(promotion)]} contentContainerStyle={InvestStyle.banner} />
        </View>
      )}
      <Form name={form} touchOnChange onSubmit={submit}>
        <Body containerStyle={InvestStyle.body}>
          <AmountForm term={term} promotion={promotion} balance={balance} />
          <Tooltips
            label="invest.length_of_term"
            labelStyle={InvestStyle.termsLabel}
            btnStyle={InvestStyle.termsTitle}
            des="invest.length_of_term_desc"
          />
          <View role="radiogroup" aria-label={t('invest.length_of_term')} style={InvestStyle.grid}>
            {recommendedFirst(terms, promotion).map((one) => (
              <View key={one.terms} style={[InvestStyle.cell, isNarrow && InvestStyle.wholeCell]}>
                <TermCard
                  term={one}
                  promotion={promotion}
                  isActive={isSame(one, term)}
                  onPress={() => changeField(form, 'termRate', one)}
                />
              </View>
            ))}
          </View>
          {isIncomplete && <LoadFailed onRetry={offer.reload} />}
          <Text style={InvestStyle.note}>
            <Text
              value={isFirst ? 'invest.note_first_invest' : 'invest.note'}
              i18nParams={{ amount: promotion?.promotion_amount, rate: promotion?.promotion_rate }}
              style={InvestStyle.noteText}
            />
            <Text
              value="invest.note_link"
              style={InvestStyle.link}
              onPress={() => openLink(`${settings.DOMAIN_URL}blog/brenmoor-secondary-market`)}
            />
          </Text>
          {isInPage && reminder}
        </Body>
      </Form>
      <GoogleCaptcha ref={captcha} />
    </Wrapper>
  );
}
