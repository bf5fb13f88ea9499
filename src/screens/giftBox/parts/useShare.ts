import { useState } from 'react';
import { GiftBoxServices, useOrder } from '../../../api';
import { tellFailedOrder } from '../../../features';
import { t } from '../../../i18n';
import { facebookShare } from '../../../platform/share';
import { settings } from '../../../settings';
import { tellDone } from '../../../store';

const linkContent = () => ({
  contentType: 'link' as const,
  contentUrl: settings.PRIZE_WHEEL_URL,
  contentTitle: t('gift_box.mission.share_title'),
  contentDescription: t('gift_box.mission.share_text'),
});

/** Posts the prize wheel on Facebook, which earns a spin. `busy` while that is reported. */
export function useShare() {
  const { busy, send } = useOrder();
  const [isOpen, setOpen] = useState(false);

  const share = async () => {
    if (isOpen || busy) return;
    setOpen(true);
    const content = linkContent();
    try {
      if (!(await facebookShare.canShow(content))) return facebookShare.setMode('web');
      const outcome = await facebookShare.show(content);
      if (outcome?.isCancelled) return;
    } catch {
      // The page of Facebook opens where its application doesn't.
      return facebookShare.setMode('web');
    } finally {
      setOpen(false);
    }
    await send(GiftBoxServices.reportShare(), (outcome) => {
      if (outcome.result === 'done') tellDone('gift_box.mission.share_social');
      else tellFailedOrder(outcome);
    });
  };
  return { busy, isOpen, share };
}
