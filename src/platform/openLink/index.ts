import { Linking } from 'react-native';
import { settings } from '../../settings';

/** Addresses come from servers and messages too: no script and no file of the phone is ever opened. */
const allowed = /^(https?|mailto|tel|sms|tarvelle):/i;

/** Opens an address in the application that it belongs to. Nothing happens where there is none. */
export async function openLink(address: string): Promise<void> {
  if (allowed.test(address.trim())) await Linking.openURL(address.trim()).catch(() => undefined);
}

export const writeToSupport = () => openLink(`mailto:${settings.EMAIL_SUPPORT}`);
