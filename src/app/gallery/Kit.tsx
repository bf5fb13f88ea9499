import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Images } from '../../assets/images';
import {
  ActionSheet,
  AuthSocial,
  AvailableBalance,
  Body,
  BottomSheetModal,
  CardItem,
  Carousel,
  ConfirmationFooter,
  ConfirmationHeader,
  DateTimePicker,
  Dropdown,
  FilledButton,
  Flag,
  Footer,
  HeaderWelcome,
  HorizontalHeader,
  InputOTP,
  InputSearch,
  Link,
  ListEmpty,
  LoadWebView,
  NotifyKYC,
  NumberField,
  OutlinedTextField,
  PaymentMethodPicker,
  Picker,
  RadioButton,
  Required2FADialog,
  SuspendWithdrawal,
  SwipeButton,
  Text,
  TextField,
  Toggle,
  Tooltips,
  VerticalHeader,
  WalletAddressInput,
  Wrapper,
} from '../../components';
import type { ActionSheetHandle } from '../../components/actionSheet';
import type { BottomSheetModalHandle } from '../../components/bottomSheetModal';
import { RenderTabBar } from '../../components/renderTabBar';
import { Select, type SelectHandle } from '../../components/select';
import { type AlertRecord, Field, Form, setAlert, setNotifyBadge, store } from '../../store';
import { Colors, fontFamily } from '../../theme';

type Theme = 'light' | 'dark';

function Group({ name, theme, children }: { name: string; theme?: Theme; children: ReactNode }) {
  const isDark = theme === 'dark';
  return (
    <View style={[styles.group, isDark && styles.dark]}>
      <Text originalValue={name} style={[styles.name, isDark && styles.light]} />
      {children}
    </View>
  );
}

const coins = ['Bitcoin', 'Ethereum', 'Tether', 'Polygon', 'Litecoin', 'Ripple', 'Solana'].map((Name) => ({
  Name,
  Symbol: Name.slice(0, 3).toUpperCase(),
}));
const coinReaders = {
  getLabelOption: (coin: (typeof coins)[number]) => coin.Name,
  getValueOption: (coin: (typeof coins)[number]) => coin.Symbol,
};
const address = '0x71C7656EC7ab88b098defB751B7401B5f6d8976F71C7656EC7ab88b098defB751B7401B5f6d8976F';

function Buttons() {
  return (
    <Group name="Buttons">
      <FilledButton title="common.button.confirm" />
      <FilledButton title="common.button.cancel" btnType="secondary" />
      <FilledButton title="common.button.delete" btnType="danger" />
      <FilledButton title="common.button.review" btnType="success" />
      <FilledButton title="common.button.confirm" disabled />
      <FilledButton title="common.button.confirm" loading />
      <FilledButton title="A title that is a good deal longer than the button is wide, as some of them are" />
      <FilledButton title="common.button.share" icon={<Images.icUpload width={18} height={18} fill={Colors.white} />} />
      <Link text="common.enabled_user_confirmation" />
      <AuthSocial />
      <SwipeButton title="Swipe to send $120.00" />
    </Group>
  );
}

function Fields({ theme }: { theme: Theme }) {
  const same = { theme };
  return (
    <Group name={`Fields, ${theme}`} theme={theme}>
      <Form name={`gallery ${theme}`} touchOnChange initialValues={{ amount: '1,234.5', coin: coins[0] }}>
        <Field name="empty" component={OutlinedTextField} label="sign_in.email" title="A hint under it" {...same} />
        <Field name="amount" component={NumberField} label="common.amount" decimal={2} {...same} />
        <OutlinedTextField label="sign_in.password" value="secret" secureTextEntry {...same} />
        <OutlinedTextField
          label="common.amount"
          value="12000000"
          isError
          errorMessage="You can lend at most $1,000,000 at a time. Ask us if you want to lend more than that."
          {...same}
        />
        <OutlinedTextField label="Disabled" value="Can't be changed" disabled {...same} />
        <OutlinedTextField label="Being fetched" value="0.5" loading {...same} />
        <Field name="coin" component={Picker} label="Coin" options={coins} {...coinReaders} {...same} />
        <Picker label="Not chosen yet" options={coins} isSearch={false} {...coinReaders} {...same} />
      </Form>
    </Group>
  );
}

function Choices() {
  const [payment, setPayment] = useState<string | undefined>('card');
  const [isOn, setOn] = useState(true);
  const methods = ['Bank transfer', 'Debit card'].map((name) => ({
    value: name,
    label: <Text originalValue={name} style={styles.option} />,
    activeLabel: <Text originalValue={name} style={[styles.option, styles.light]} />,
    desc1: 'Arrives within two working days',
  }));
  const [method, setMethod] = useState<unknown>(methods[0]);
  return (
    <Group name="Choices">
      <Toggle label="Reinvest what I earn" value={isOn} onValueChange={setOn} />
      <Toggle label="With an explanation" des="common.need_kyc" value={false} />
      <RadioButton
        id="card"
        value={payment}
        onPress={setPayment}
        label="Debit card"
        desc="The money is there at once"
      />
      <RadioButton id="bank" value={payment} onPress={setPayment} label="Bank account" tooltipDesc="common.need_kyc" />
      <RadioButton id="cash" value={payment} label="Not possible now" disabled />
      <DateTimePicker label="Date of birth" value="1985-12-10" />
      <DateTimePicker label="Not chosen yet" />
      <PaymentMethodPicker label="Pay with" options={methods} value={method} onChange={setMethod} />
      <Dropdown
        filters={['All', 'Deposits', 'Withdrawals', 'Transfers'].map((title) => ({ key: title, title }))}
        summary={{ All: 12, Deposits: 7 }}
      />
      <RenderTabBar
        layout={{ width: 350 }}
        navigationState={{ index: 0, routes: ['Open', 'Closed', 'Waiting'].map((title) => ({ key: title, title })) }}
        jumpTo={() => undefined}
      />
    </Group>
  );
}

function Facts({ theme }: { theme: Theme }) {
  const color = theme === 'dark' ? styles.light : undefined;
  return (
    <Group name={`Facts, ${theme}`} theme={theme}>
      <Tooltips label="Annual rate" labelStyle={[color]} des="common.need_kyc" theme={theme} />
      <AvailableBalance balance={123456} />
      <AvailableBalance
        balance={150_000_000}
        currencySymbol="BTC"
        labelDes="common.need_kyc"
        onPress={() => undefined}
      />
      <AvailableBalance loading />
      <WalletAddressInput label="Deposit address" address={address} theme={theme} />
      <WalletAddressInput label="On its way" loading address={address} theme={theme} />
      <InputSearch theme={theme} containerStyle={styles.flush} />
      <Flag id="us" />
    </Group>
  );
}

function Over() {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const dark = useRef<BottomSheetModalHandle>(null);
  const menu = useRef<ActionSheetHandle>(null);
  const list = useRef<SelectHandle>(null);
  const [chosen, setChosen] = useState<unknown[]>([coins[1]]);
  const raise = (status: AlertRecord['status'], count: number) => () => {
    const buttons = [
      { text: 'common.button.cancel', style: 'cancel' as const },
      { text: 'common.button.confirm', onPress: raise('success', 1) },
      { text: 'common.button.delete', style: 'destructive' as const },
    ];
    const text = 'The money arrives in your bank account within two working days.';
    store.dispatch(setAlert('Withdraw $120.00?', text, buttons.slice(0, count), true, status));
  };
  return (
    <Group name="Over the screen">
      <FilledButton title="Sheet" onPress={() => sheet.current?.open()} />
      <FilledButton title="Dark sheet" onPress={() => dark.current?.open()} />
      <FilledButton title="Menu" onPress={() => menu.current?.show()} />
      <FilledButton title="Several of a list" onPress={() => list.current?.open()} />
      <FilledButton title="Alert" onPress={raise('info', 2)} />
      <FilledButton title="Failure" btnType="danger" onPress={raise('fail', 3)} />
      <FilledButton title="New badge" btnType="success" onPress={() => store.dispatch(setNotifyBadge({}))} />
      <BottomSheetModal ref={sheet} isHeader titleHeader="Edit your limit">
        <View style={styles.inside}>
          <Text value="A sheet keeps its content above the keyboard." />
          <OutlinedTextField label="Limit" value="" />
          <FilledButton title="Alert over the sheet" onPress={raise('info', 1)} />
          <FilledButton title="common.button.save" onPress={() => sheet.current?.close()} />
        </View>
      </BottomSheetModal>
      <BottomSheetModal ref={dark} isHeader titleHeader="A dark sheet" theme="dark">
        <View style={styles.inside}>
          <OutlinedTextField label="Limit" value="" theme="dark" />
        </View>
      </BottomSheetModal>
      <ActionSheet
        ref={menu}
        title="Bank account"
        destructiveButtonIndex={2}
        buttons={[{ title: 'common.button.edit' }, { title: 'common.button.delete' }]}
      />
      <Select
        ref={list}
        multi
        title="Coins"
        items={coins}
        defaultValue={chosen}
        {...coinReaders}
        onSelect={(coin) => setChosen(chosen.includes(coin) ? chosen.filter((one) => one !== coin) : [...chosen, coin])}
      />
    </Group>
  );
}

function Screens() {
  const navigation = { navigate: () => undefined, goBack: () => undefined };
  return (
    <>
      <View style={styles.screen}>
        <Wrapper theme="dark" onRefresh={() => new Promise((resolve) => setTimeout(resolve, 1500))}>
          <HorizontalHeader title="common.history" subTitle="One line below" />
          <Body>
            <ListEmpty image={<Images.imgListEmpty />} description="account_activity.empty" />
          </Body>
          <Footer>
            <FilledButton title="common.button.continue" />
          </Footer>
        </Wrapper>
      </View>
      <View style={styles.screen}>
        <Wrapper bgImage={false}>
          <HorizontalHeader title="A page whose title is rather long" mode="modal" />
          <Required2FADialog />
          <SuspendWithdrawal suspendWithdrawalTo="2027-03-05T14:30:00" navigation={navigation} />
        </Wrapper>
      </View>
      <View style={styles.screen}>
        <Wrapper theme="dark" loading>
          <VerticalHeader title="common.history" subtitle="common.no_data" />
        </Wrapper>
      </View>
      <View style={styles.screen}>
        <Wrapper theme="dark" initLoading />
      </View>
      <View style={styles.screen}>
        <LoadWebView html="<body style='font: 16px sans-serif; background: white'><h2>A given page</h2></body>" />
      </View>
    </>
  );
}

/** Every piece of the kit in its states. */
export default function Kit() {
  const navigation = { navigate: () => undefined, goBack: () => undefined };
  return (
    <View>
      <Buttons />
      <Fields theme="light" />
      <Fields theme="dark" />
      <Group name="Signing in" theme="dark">
        <TextField label="sign_in.email" value="" />
        <TextField label="sign_in.email" value="ada@example.com" />
        <TextField
          label="sign_in.password"
          value="secret"
          secureTextEntry
          meta={{ touched: true, error: 'validator.required' }}
        />
        <InputOTP getOtp={() => undefined} />
      </Group>
      <Choices />
      <Facts theme="light" />
      <Facts theme="dark" />
      <Over />
      <Group name="Done" theme="dark">
        <HeaderWelcome />
        <ConfirmationHeader detail="Your order is on its way." />
        <ConfirmationFooter navigation={navigation} />
        <NotifyKYC />
        <NotifyKYC isButton btnTitle="common.button.verify_now" />
        <CardItem bgImage={Images.bgBlueCircle} style={styles.card}>
          <Text originalValue="A card that can be pressed" style={styles.light} />
        </CardItem>
        <Carousel
          showArrow
          interval={2}
          items={['First', 'Second', 'Third'].map((name) => (
            <View key={name} style={styles.slide}>
              <Text originalValue={name} style={styles.light} />
            </View>
          ))}
        />
      </Group>
      <Screens />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { padding: 20, gap: 12, backgroundColor: Colors.white },
  dark: { backgroundColor: Colors.codGray16 },
  name: { fontFamily: fontFamily.primary.bold, fontSize: 22, marginTop: 12 },
  light: { color: Colors.white },
  option: { paddingHorizontal: 20 },
  inside: { padding: 20, gap: 12 },
  flush: { marginHorizontal: 0 },
  card: { height: 120, padding: 16 },
  slide: { width: 350, height: 120, padding: 16, alignItems: 'center', backgroundColor: Colors.mineShaft4 },
  screen: { height: 420, marginTop: 12 },
});
