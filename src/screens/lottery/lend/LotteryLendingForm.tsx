import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { addEventToGA, isSettled, reloadLottery, useLotteryRecord, useProfileInterest } from '../../../api';
import { Images } from '../../../assets/images';
import {
  AvailableBalance,
  FilledButton,
  Image,
  LoadFailed,
  MaxButtonField,
  NumberField,
  Picker,
  Text,
} from '../../../components';
import { LotteryTracking, NotifyKYC } from '../../../features';
import { navigate } from '../../../navigation/navigationRef';
import { changeField, Field, Form, readForm, resetForm, useCached, useFormValue } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, useDimensions, useNarrow } from '../../../theme';
import { Validators } from '../../../utils';
import { Card } from '../parts/Card';
import { TicketBand } from '../parts/TicketBand';
import { countValues } from '../parts/TicketCount';
import { availableDollars, form, isMaxFiat, isMinFiat, type LendingValues, optionOf, ticketsFor } from './amount';

/** Long enough for somebody to have finished typing. */
const typed = 1000;

function useTypingTold(amount?: string) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change starts the wait anew
  useEffect(() => {
    const timer = setTimeout(() => void addEventToGA(LotteryTracking.ll_typeamount), typed);
    return () => clearTimeout(timer);
  }, [amount]);
}

/** The form begins once, with what is known then. Later terms take the place of the term, and of nothing typed. */
function useTerm() {
  const settings = useLotteryRecord('termSetting');
  const balance = useProfileInterest();
  const isKnown = useCached('profileInterest') !== undefined || isSettled(balance);
  const setting = settings.data?.[0];
  const given = setting && JSON.stringify(optionOf(setting));
  const hasBegun = useRef(false);
  const take = useEffectEvent((text: string) => {
    const term = JSON.parse(text);
    if (hasBegun.current) {
      if (JSON.stringify(readForm(form).values.term) !== text) changeField(form, 'term', term);
      return;
    }
    hasBegun.current = true;
    const price = term.amount_per_ticket;
    const usual = price && availableDollars().gte(price) ? String(price) : '';
    // Who types fast was there first.
    resetForm(form, { amount: readForm(form).values.amount || usual, term });
  });
  useEffect(() => {
    if (given && isKnown) take(given);
  }, [given, isKnown]);
  return settings;
}

function Tickets() {
  const count = ticketsFor(useFormValue(form, 'amount'), useFormValue(form, 'term'));
  return (
    <TicketBand ground="#0032BE">
      <Text
        aria-live="polite"
        value="lottery.lending_form.num_ticket"
        i18nParams={countValues(count)}
        style={styles.count}
      />
    </TicketBand>
  );
}

const confirm = (values: LendingValues) => {
  void addEventToGA(LotteryTracking.ll_investCTAbutton);
  navigate(Route.LOTTERY, { screen: Route.LOTTERY_FORM_CONFIRM, params: { values } });
};

/** How much to lend for tickets. */
export function LotteryLendingForm() {
  const interest = useCached('profileInterest');
  const settings = useTerm();
  const amount = useFormValue(form, 'amount');
  useTypingTold(amount);
  const available = availableDollars(interest?.BrenmoorBalance);
  const isNarrow = useDimensions().width < 360;
  const isLarge = useNarrow();

  if (!settings.data?.length && !settings.loading) {
    return (
      <Card style={styles.card}>
        <LoadFailed onRetry={() => void reloadLottery()} />
      </Card>
    );
  }
  return (
    <Form name={form} initialValues={{ amount: '' }} onSubmit={confirm}>
      <Card style={styles.card}>
        {!isLarge && <Image aria-hidden source={Images.lottery.imgWinter} style={styles.gift} />}
        <Text role="heading" value="lottery.lending_form.title" style={[styles.title, !isLarge && styles.besideGift]} />
        <Field
          form={form}
          name="amount"
          component={NumberField}
          decimal={2}
          label="lottery.lending_form.amount"
          placeholder="0.0"
          validate={[Validators.required, isMinFiat, isMaxFiat]}
          renderRightAccessory={() => (
            <MaxButtonField
              // The question needs the room; the balance below names the currency, too.
              symbol={isNarrow ? undefined : 'USD'}
              hideMaxButton={available.isZero()}
              onFillMax={() => changeField(form, 'amount', available.toFixed())}
            />
          )}
          inputTextStyle={isNarrow ? { labelStyle: styles.smallLabel } : undefined}
          testID="lotteryAmount"
        />
        <AvailableBalance balance={interest?.BrenmoorBalance} containerStyle={styles.balance} />
        <Field
          form={form}
          name="term"
          component={Picker}
          disabled
          label="lottery.lending_form.term"
          placeholder="0.0"
          style={styles.term}
        />
        <View style={styles.note}>
          <Images.icShieldHelp width={18} height={18} />
          <Text value="lottery.lending_form.term_note" style={styles.noteText} />
        </View>
        <Tickets />
        <NotifyKYC>
          <FilledButton
            title="lottery.lending_form.btn_invest"
            submits={form}
            loading={!settings.data}
            testID="lotteryInvest"
          />
        </NotifyKYC>
      </Card>
    </Form>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 30, padding: 20, borderRadius: 14, overflow: 'visible' },
  gift: { position: 'absolute', top: -44, right: -8, width: 104, height: 91 },
  title: {
    marginBottom: 16,
    fontFamily: fontFamily.primary.bold,
    fontSize: 18,
    lineHeight: 24,
  },
  besideGift: { marginRight: 84 },
  smallLabel: { fontSize: 12 },
  balance: { flexWrap: 'wrap', marginTop: 4, marginBottom: 8 },
  term: { fontSize: 13 },
  note: { flexDirection: 'row', columnGap: 10, marginTop: 12 },
  noteText: { flex: 1, fontSize: 12, lineHeight: 18, color: Colors.doveGray2 },
  count: { fontFamily: fontFamily.primary.bold, fontSize: 20, textTransform: 'uppercase', color: '#BA4A00' },
});
