import { useState } from 'react';
import { View } from 'react-native';
import { FilledButton, Text } from '../../../components';
import { ActivityIndicator } from '../../../components/display/activityIndicator';
import { ArrowAnimation } from '../../../components/display/arrowAnimation';
import { Avatar } from '../../../components/display/avatar';
import { LineDash } from '../../../components/display/lineDash';
import { MyLogo } from '../../../components/display/myLogo';
import { InputNumberController } from '../../../components/fields/inputNumberController';
import { MaxButtonField } from '../../../components/fields/maxButtonField';
import { SwitchMenu } from '../../../components/fields/switchMenu';
import { TransferSwitch } from '../../../components/fields/transferSwitch';
import { ItemCrypto } from '../../../components/lists/itemCrypto';
import { LoadFailed } from '../../../components/pages/loadFailed';
import { ToastMessage } from '../../../components/sheets/toastMessage';
import { Group } from './Group';

const two = [
  { key: 'buy', title: 'Buy' },
  { key: 'sell', title: 'Sell' },
];
const three = [...two, { key: 'history', title: 'History' }];
const row = { flexDirection: 'row', alignItems: 'center', gap: 12 } as const;

const Toasts = () => {
  const [at, setAt] = useState(0);
  return (
    <>
      <FilledButton title="Toasts" onPress={() => setAt(Date.now())} />
      {at > 0 && (
        <View key={at}>
          <ToastMessage
            message="common.message.success"
            status="SUCCESS"
            duration={60_000}
            deleteToast={() => setAt(0)}
          />
          <ToastMessage
            message="account_activity_detail.deposit.zendesk.file_large_too"
            message_props={{ value: '2MB' }}
            status="WARN"
            duration={60_000}
            deleteToast={() => setAt(0)}
          />
          <ToastMessage message="" duration={60_000} deleteToast={() => setAt(0)} />
        </View>
      )}
    </>
  );
};

export function Small() {
  const [position, setPosition] = useState(0);
  const [straight, setStraight] = useState(true);
  const [open, setOpen] = useState(true);
  return (
    <>
      <Group name="Avatar">
        <View style={row}>
          {[0, 1, 2, 3, 4].map((id) => (
            <Avatar key={id} userID={id} name="Ada Marlowe" />
          ))}
          <Avatar userID={7} name="Kestrel" size={40} />
          <Avatar img="/none.png" name="Broken Picture" size={32} />
        </View>
      </Group>
      <Group name="Logo, busy, chevron, dashes" isDark>
        <View style={row}>
          <MyLogo size={30} />
          <ActivityIndicator color="#FFFFFF" />
          <FilledButton
            title={open ? 'Close' : 'Open'}
            btnType="secondary"
            style={{ width: 90 }}
            onPress={() => setOpen(!open)}
          />
          <ArrowAnimation isExpand={open} iconFill="#FFFFFF" iconWidth={20} iconHeight={20} />
          <LineDash width={60} />
        </View>
      </Group>
      <Group name="Switch menu" isDark>
        <SwitchMenu menus={two} activeMenu={position} onSelectType={setPosition} />
        <SwitchMenu menus={three} activeMenu={position} onSelectType={setPosition} MenuWidth={320} />
        <SwitchMenu menus={two} activeMenu={-1} />
      </Group>
      <Group name="Switch menu">
        <SwitchMenu menus={three} activeMenu={position} onSelectType={setPosition} MenuWidth={320} theme="light" />
        <SwitchMenu menus={two} activeMenu={1} disabled theme="light" />
      </Group>
      <Group name="Transfer switch, stepper, MAX">
        <TransferSwitch
          fromValue="Wallet"
          toValue="Margin account"
          value={straight}
          onSwitchChange={() => setStraight(!straight)}
        />
        <InputNumberController value={1} max={10} />
        <View style={{ height: 44, alignItems: 'flex-end' }}>
          <MaxButtonField symbol="USD" />
        </View>
      </Group>
      <Group name="Coins">
        <ItemCrypto
          crypto={{ Symbol: 'USD', Name: 'US Dollar', IconURL: '', Balance: 150_000_000, UsdBalance: 1.5 }}
          onPress={() => undefined}
        />
        <ItemCrypto
          crypto={{
            Symbol: 'BTC',
            Name: 'Bitcoin',
            IconURL: '/outside/coins/BTC.png',
            Balance: 1234567,
            UsdBalance: 812.4,
          }}
        />
        <ItemCrypto
          crypto={{
            Symbol: 'VERYLONGCOIN',
            Name: 'A coin with a name that goes on and on',
            Balance: 9_007_199_254_740_991,
            UsdBalance: 98_765_432.1,
          }}
        />
        <ItemCrypto crypto={{ Symbol: 'ETH', Name: 'Ethereum', Balance: 0, UsdBalance: 0 }} />
      </Group>
      <Group name="Toast">
        <Toasts />
      </Group>
      <Group name="Could not load">
        <LoadFailed onRetry={() => undefined} />
        <Text originalValue=" " />
      </Group>
    </>
  );
}
