/*
 * Lists the kinds of notification with a switch each, below a row that leads to the secondary
 * market's own screen. A moved switch reaches `change`, which asks whether the phone would show
 * notifications if the kind is to be turned on, sends the opposite of the stored `IsOn`, and reads
 * the list again. The rows keep their own position, so `isReset` is shared among them to bring
 * them back to the stored values afterwards.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { type NotificationSetting, SettingServices, useNotificationSettings, useOrder } from '../../../api';
import { askAlert, LoadFailed, VerticalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { tellFailedOrder } from '../../../features';
import { permissions } from '../../../platform/permissions';
import { push } from '../../../platform/push';
import { tellPlainly } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { SettingListItem, type SettingMenuItem } from '../parts/SettingListItem';
import { SettingStyle } from '../parts/SettingStyle';

const group = 'account.setting.notification';
const secondaryMarket: SettingMenuItem = {
  title: 'setting.secondary_market.title',
  screen: Route.SETTING_2ND_MARKET,
};

/** Whether notifications would arrive; if not, offers the phone's settings. */
async function checkNotifications(): Promise<boolean> {
  if (await push.isSubscribed()) return true;
  // The answer is the index of the pressed button: 0 declines and 1 opens the phone's settings.
  // Either way the caller gets false, so this attempt stores nothing and the switch has to be
  // moved again.
  const answer = await askAlert({
    des: `${group}.to_enabled_notify`,
    buttons: [{ text: `${group}.to_enabled_not` }, { text: `${group}.to_enabled_btn`, style: 'cancel' }],
  });
  if (answer === 1) await permissions.openSettings();
  return false;
}

/** What the platform may tell its customer: a switch for each kind of notification. */
export function SettingNotification({ navigation }: ScreenProps) {
  const { data: records = [], loading, failed, reload } = useNotificationSettings();
  const { busy, send } = useOrder();
  const [isReset, setIsReset] = useState(false);

  const change = async ({ Type, IsOn }: NotificationSetting) => {
    try {
      // Turning a kind off skips the check, because `IsOn` is already true and ends the condition.
      if (IsOn || (await checkNotifications())) {
        await send(SettingServices.changeNotification(Type, !IsOn), async (outcome) => {
          if (outcome.result !== 'done') tellFailedOrder(outcome);
          // The list is read again after a failure too: an order whose answer was lost may still
          // have been stored.
          await reload();
        });
      }
    } catch {
      tellPlainly('common.error');
    }
    // Every switch shows what is stored, whatever became of the change.
    setIsReset(true);
  };

  // A list that could not be read again may say the opposite of what is stored.
  const switches = failed ? [] : records;
  // A row moves its switch before it calls `onPress`. When the stored value stays the same, no new
  // `value` would correct it, so this flag does.
  const reset = { isReset, setIsReset };

  return (
    <Wrapper theme="dark" loading={busy || (loading && records.length === 0)}>
      <VerticalHeader title={`${group}.title`} subtitle={`${group}.desc`} />
      <View style={[SettingStyle.lstContentContainer, SettingStyle.lstContainer]}>
        <SettingListItem item={secondaryMarket} navigation={navigation} {...reset} />
        {switches.map((record) => (
          <SettingListItem
            key={record.Type}
            item={{
              title: record.Name,
              rightToggle: true,
              value: record.IsOn,
              onPress: () => void change(record),
            }}
            navigation={navigation}
            {...reset}
          />
        ))}
        {failed && <LoadFailed onRetry={() => void reload()} />}
      </View>
    </Wrapper>
  );
}
