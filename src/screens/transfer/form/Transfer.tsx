import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthServices, useAvailableWithdraw, useBusy, useProfileInterest, useTotalToday } from '../../../api';
import { Images } from '../../../assets/images';
import {
  ArrivalTime,
  Body,
  FilledButton,
  Footer,
  HeaderLink,
  Link,
  NumberField,
  OutlinedTextField,
  SwitchMenu,
  Text,
  VerticalHeader,
  Wrapper,
} from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { CreditBalance, checkOutgoing, NotifyKYC } from '../../../features';
import {
  CommonReducerEnums,
  changeFields,
  Field,
  Form,
  readForm,
  store,
  tellDone,
  updateReduxAction,
  useAccount,
  useCached,
  useFormValue,
} from '../../../store';
import { AccountActivityTypes, NavigationEnumTypes as Route, USER_ACTIONS } from '../../../tables';
import { Colors, GlobalStyle } from '../../../theme';
import { Utils, Validators } from '../../../utils';
import { RequestTransfer } from '../request/RequestTransfer';
import { RecentTransaction } from './RecentTransaction';
import {
  amountValidator,
  arrivalOf,
  centsOf,
  TRANSFER_FORM as form,
  MIN_TRANSFER_AMOUNT,
  type TransferValues,
} from './values';

interface TransferParams {
  /** What somebody's code asks for. */
  email?: string;
  amount?: string;
}

const menus = [
  { key: Route.TRANSFER, title: 'transfer.manual' },
  { key: Route.REQUEST_TRANSFER, title: 'transfer.scan' },
];

/** Fills the form with what a scanned code asks for, once: what is typed afterwards stays. */
function useRequest({ navigation, route }: ScreenProps<TransferParams | undefined>) {
  const { email = '', amount = '' } = route.params ?? {};
  const taken = useRef({ email: '', amount: '' });
  const take = useEffectEvent(() => {
    const { values } = readForm(form);
    const isNew = (asked: string, before: string, now = '') => asked !== '' && asked !== before && asked !== now;
    const fields: Partial<TransferValues> = {
      ...(isNew(amount, taken.current.amount, values.amount) && { amount }),
      ...(isNew(email, taken.current.email, values.recipient) && { recipient: email }),
    };
    if (Object.keys(fields).length > 0) {
      taken.current = { email, amount };
      changeFields(form, fields);
      tellDone('transfer.request_taken');
    }
    navigation.setParams({ email: undefined, amount: undefined });
  });
  useEffect(() => {
    if (email || amount) take();
  }, [email, amount]);
}

/** Dollars for another customer, named by their e-mail address or by their code. */
export function Transfer(props: ScreenProps<TransferParams | undefined>) {
  const { navigation } = props;
  const [menu, setMenu] = useState(Number(useCached(CommonReducerEnums.transferMenu)) === 1 ? 1 : 0);
  const available = useAccount('availableWithdraw');
  const watched = useAccount('systemConfig')?.API_RESERVE_INTERNAL_APPROVE_MIN_AGENT_AMOUNT;
  useProfileInterest();
  const balance = useAvailableWithdraw({ PlaidID: 0, IsWithdrawFiat: false });
  const isWatchKnown = watched !== undefined;
  useEffect(() => {
    if (!isWatchKnown) void AuthServices.getSystemConfig();
  }, [isWatchKnown]);
  const { data: today = 0 } = useTotalToday(0);
  const amount = useFormValue(form, 'amount') ?? '';
  const { busy, begin, setBusy } = useBusy();
  useRequest(props);

  const select = (position: number) => {
    store.dispatch(updateReduxAction(CommonReducerEnums.transferMenu, String(position)));
    setMenu(position);
  };
  const submit = async (values: TransferValues) => {
    if (!begin()) return;
    navigation.setParams({ logUserAction: USER_ACTIONS.TRANSFER.transfer });
    const isAllowed = await checkOutgoing({ Amount: centsOf(values.amount) }, { title: 'transfer.error' });
    if (isAllowed && navigation.isFocused()) {
      // The keyboard still reaches the form meanwhile: what was checked goes on, and nothing else.
      changeFields(form, values);
      navigation.navigate(Route.TRANSFER_CONFIRM);
    }
    setBusy(false);
  };

  return (
    <Wrapper theme="dark" initLoading={balance.loading && available === undefined} loading={busy}>
      <VerticalHeader
        title="transfer.title"
        subtitle="transfer.detail"
        buttonProps={{ screen: Route.HOME }}
        titleMenu={<SwitchMenu menus={menus} activeMenu={menu} onSelectType={select} MenuHeight={40} />}
        right={
          <HeaderLink
            text="common.history"
            onPress={() => navigation.navigate(Route.ACCOUNT_ACTIVITY, { activeTab: AccountActivityTypes.TRANSFER })}
          />
        }
      />
      <Form name={form} onSubmit={submit}>
        {menu === 1 ? (
          <RequestTransfer navigation={navigation} />
        ) : (
          <>
            <Body>
              <Text role="heading" value="transfer.question" style={GlobalStyle.common.formQuestion} />
              <Field
                form={form}
                name="amount"
                component={NumberField}
                label="transfer.amount"
                placeholder="0.0"
                validate={(value) => amountValidator(value, available)}
                errorValues={{ min: MIN_TRANSFER_AMOUNT }}
                testID="transferAmount"
              />
              <View style={styles.balance}>
                {available === undefined ? (
                  <View style={styles.unknown}>
                    <Text value="home.balance_failed" style={styles.unknownText} />
                    <Link text="common.button.try_again" style={styles.again} onPress={() => void balance.reload()} />
                  </View>
                ) : (
                  <CreditBalance balance={Utils.formatAmount(available)} />
                )}
              </View>
              <Field
                form={form}
                name="recipient"
                component={OutlinedTextField}
                label="transfer.recipient_email"
                validate={[Validators.required, Validators.checkEmail]}
                inputMode="email"
                autoCapitalize="none"
                autoCorrect={false}
              />
              <Field form={form} name="note" component={OutlinedTextField} label="transfer.note" />
              <RecentTransaction />
            </Body>
            <Footer>
              <NotifyKYC>
                <FilledButton
                  title="common.button.send"
                  icon={<Images.icArrowTopRight />}
                  loading={busy}
                  submits={form}
                  testID="btnTransfer"
                />
              </NotifyKYC>
              {amount !== '' && <ArrivalTime limit={arrivalOf(amount, today, watched)} />}
            </Footer>
          </>
        )}
      </Form>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  balance: { marginTop: 6, marginBottom: 15 },
  unknown: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  unknownText: { fontSize: 12, color: Colors.fuscousGray },
  again: { fontSize: 12, color: Colors.mariner },
});
