import { CommonServices } from '../../../api';
import { t } from '../../../i18n';
import { store } from '../../../store';
import { PRIZE_WHEEL_ENDS } from '../../../tables';
import { Utils } from '../../../utils';

const day = 86_400_000;

/**
 * Tomorrow another wish earns a spin, unless the wheel has ended by then: the phone says so. Nobody hears of it when that
 * can't be arranged.
 */
export async function remindTomorrow(now = Date.now()): Promise<void> {
  const profile = store.getState().account.userProfile || undefined;
  const token = profile?.DeviceToken;
  const at = now + day + 30_000;
  if (!token || at >= PRIZE_WHEEL_ENDS) return;
  await CommonServices.pushNotification({
    send_after: Utils.formatDate(at, 'YYYY-MM-DDTHH:mm:ssZ'),
    headings: { en: t('gift_box.notify.title') },
    contents: { en: t('gift_box.notify.desc') },
    app_url: 'tarvelle://prize-wheel-tasks',
    include_player_ids: [token],
  }).catch(() => undefined);
}
