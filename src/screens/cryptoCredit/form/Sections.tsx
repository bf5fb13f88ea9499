import type { ReactNode } from 'react';
import { View } from 'react-native';
import { NumberField, Text, Tooltips } from '../../../components';
import {
  AvailableCredit,
  CoinAmount,
  CoinPicker,
  IsolateRow,
  ltvOf,
  MissingList,
  CryptoCreditStyle as styles,
} from '../../../features';
import { t } from '../../../i18n';
import { changeField, changeFields, Field, readForm, useFormValues } from '../../../store';
import { Utils } from '../../../utils';
import { fromCollateral } from './amounts';
import { form } from './form';
import { InvestCard } from './InvestCard';
import { requiredAmount, validateMinAmount } from './rules';
import { followCoins, type useCredit } from './useCredit';

interface SectionProps {
  offer: ReturnType<typeof useCredit>;
}

interface QuestionProps {
  label: string;
  des: string;
  desValues?: Record<string, unknown>;
  children: ReactNode;
}

const Question = ({ label, des, desValues, children }: QuestionProps) => (
  <View style={styles.group}>
    <Tooltips label={label} labelStyle={styles.label} btnStyle={styles.labelRow} des={des} desValues={desValues} />
    {children}
  </View>
);

/** Which coin to buy, and how much of it. */
function Purchase({ offer: { reserve, credit } }: SectionProps) {
  const { fiatCurrency } = useFormValues(form);
  const { data: coins = [] } = reserve;
  return (
    <Question label="crypto_credit.form_section_1_title" des="crypto_credit.form_section_1_des">
      <Field
        form={form}
        name="exchangeMaxAmount"
        component={CoinAmount}
        aria-label={t('crypto_credit.form_section_1_title')}
        validate={requiredAmount}
        onChangeCallback={() => followCoins(credit.data)}
        testID="creditCoins"
        coin={
          <CoinPicker
            label="crypto_credit.form_section_1_title"
            coins={coins}
            coin={fiatCurrency}
            onPick={(coin) => {
              changeField(form, 'fiatCurrency', coin);
              followCoins(credit.data);
            }}
            testID="creditCoin"
          />
        }
      />
      <MissingList list={reserve} />
    </Question>
  );
}

/** What secures the loan. */
function Security({ offer: { collaterals, coins, balances, credit } }: SectionProps) {
  const { collateralType: coin, isIsolated = false } = useFormValues(form);
  const label = t('crypto_credit.form_section_2_title', { value: ltvOf(coin) });
  const held = balances.data?.find((one) => one.Symbol === coin?.Symbol)?.Balance ?? 0;
  const typeCollateral = (text: string) => changeFields(form, fromCollateral(text, readForm(form).values, credit.data));
  return (
    <Question
      label={label}
      des="crypto_credit.form_section_2_desc"
      desValues={{
        exchangeUnit: 'USD',
        exchangeRate: `${Utils.formatMoneyByLocale(coin?.Value)} (USD/${coin?.Symbol})`,
      }}
    >
      <Field
        form={form}
        name="collateralAmount"
        component={CoinAmount}
        aria-label={label}
        onChangeCallback={typeCollateral}
        testID="creditCollateral"
        coin={
          <CoinPicker
            label="account_history_detail.loan.collateral"
            coins={coins}
            coin={coin}
            onPick={(next) => {
              changeField(form, 'collateralType', next);
              followCoins(credit.data);
            }}
            testID="creditCollateralCoin"
          />
        }
      />
      <MissingList list={collaterals} />
      <IsolateRow
        isIsolated={isIsolated}
        onIsolate={(next) => {
          changeField(form, 'isIsolated', next);
          followCoins(credit.data);
        }}
      >
        <Text
          value="crypto_credit.collateral_balance"
          i18nParams={{ value: coin && balances.data ? Utils.formatCollateralAmountDisplay(held) : '-' }}
          style={styles.balance}
        />
      </IsolateRow>
    </Question>
  );
}

/** What is borrowed: it follows from the rest. */
const Dollars = ({ offer: { credit } }: SectionProps) => (
  <Question label="crypto_credit.form_section_3_title" des="crypto_credit.form_section_3_desc">
    <Field
      form={form}
      name="brenmoorAmount"
      component={NumberField}
      decimal={2}
      disabled
      placeholder="0.0"
      aria-label={t('crypto_credit.form_section_3_title')}
      validate={[requiredAmount, validateMinAmount]}
      renderRightAccessory={() => <Text originalValue="USD" style={styles.balance} />}
      testID="creditDollars"
    />
    <AvailableCredit credit={credit} />
  </Question>
);

/** For how long. */
function Terms({ offer: { settings, credit } }: SectionProps) {
  const { termRate } = useFormValues(form);
  return (
    <Question label="crypto_credit.form_section_4_title" des="crypto_credit.form_section_4_desc">
      <View role="radiogroup" aria-label={t('crypto_credit.form_section_4_title')} style={styles.terms}>
        {(settings.data ?? []).map((item) => (
          <View key={item.terms} style={styles.term}>
            <InvestCard
              item={item}
              isActive={item.terms === termRate?.terms}
              onChange={(term) => {
                changeField(form, 'termRate', term);
                followCoins(credit.data);
              }}
            />
          </View>
        ))}
      </View>
      <MissingList list={settings} />
    </Question>
  );
}

/** The four questions of a purchase on credit. */
export const Sections = (props: SectionProps) => (
  <>
    <Purchase {...props} />
    <Security {...props} />
    <Dollars {...props} />
    <Terms {...props} />
  </>
);
