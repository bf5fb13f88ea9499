import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { reload, useShared } from '../useShared';

/** What the platform may tell the customer about, and whether they want to hear it. */
export interface NotificationSetting {
  /** A text key, or the text itself. */
  Name: string;
  Type: number | string;
  IsOn: boolean;
}

/** Which offers of other customers' terms the customer wants to hear of. */
export interface BuyInvestmentNotification {
  id: number | string;
  /** Percent a year. */
  min_rate?: number | string | null;
  /** Months. */
  max_term?: number | string | null;
}

const notifications = 'api/auth/notification-setting';
const buyAlerts = 'saving-api/saving/buy-investment-notifications/';

async function getNotificationSettings(): Promise<NotificationSetting[]> {
  const answer = await fetchTool.get<NotificationSetting[] | null>(notifications);
  return Array.isArray(answer) ? answer : [];
}
export const useNotificationSettings = () => useShared(notifications, getNotificationSettings);

/** The screen asks again by itself, to know when the answer is there. */
const changeNotification = (Type: NotificationSetting['Type'], IsOn: boolean): Order => ({
  url: notifications,
  data: { Type, IsOn },
  changes: [],
});

/** For whoever was asked outside of the settings: where it fails, they find it off there. */
async function turnOnNotification(Type: NotificationSetting['Type']) {
  await fetchTool.post(notifications, { Type, IsOn: true }).catch(() => undefined);
  void reload(notifications);
}

/** Nothing when the customer has asked for no such alerts. */
async function getBuyAlert(): Promise<BuyInvestmentNotification | null> {
  const answer = await fetchTool.get<Partial<BuyInvestmentNotification> | null>(buyAlerts);
  return answer?.id ? (answer as BuyInvestmentNotification) : null;
}

/** Changes the stored wish with this `id`, or stores a first one. */
const saveBuyAlert = (data: { min_rate: string; max_term: string }, id?: BuyInvestmentNotification['id']): Order =>
  id === undefined
    ? { url: buyAlerts, data, changes: [] }
    : { url: `${buyAlerts}${id}/`, method: 'PUT', data, changes: [] };

const removeBuyAlert = (id: BuyInvestmentNotification['id']): Order => ({
  url: `${buyAlerts}${id}/`,
  method: 'DELETE',
  changes: [],
});

/** Whether each withdrawal waits for a link in an e-mail. `otp` is the authenticator's code. */
const changeEmailConfirmation = (isOn: boolean, otp: string): Order => ({
  url: `api/auth/update-withdraw-email-setting?enable=${isOn}`,
  data: isOn,
  otpHeaders: { otp },
  changes: [],
});

/** What the platform may tell the customer, and asks before it acts. What changes it is an order for `useOrder`. */
export const SettingServices = {
  changeNotification,
  turnOnNotification,
  getBuyAlert,
  getNotificationSettings,
  saveBuyAlert,
  removeBuyAlert,
  changeEmailConfirmation,
};
