import { t } from '../../i18n';
import { onLocked } from '../../navigation/navigationRef';
import { Colors } from '../../theme';
import { onBack } from '../backButton';

const look = `box-sizing:border-box;width:min(350px,calc(100vw - 40px));margin:auto;padding:24px;border:0;border-radius:18px;background:${Colors.white};
color:${Colors.black};font:16px/1.45 system-ui,sans-serif;box-shadow:0 12px 40px #0006`;
const button = 'min-height:48px;flex:1;border:0;border-radius:24px;font:600 16px system-ui,sans-serif;cursor:pointer';

/** Asks before a page of Facebook opens in a tab of its own. It closes with the lock, and by the back button. */
export const askInBrowser = (address: string, link: string): Promise<{ isCancelled: boolean }> =>
  new Promise((resolve) => {
    const dialog = document.createElement('dialog');
    dialog.style.cssText = look;
    const title = document.createElement('h2');
    title.id = 'share-on-facebook';
    title.textContent = t('referral.ways.facebook');
    title.style.cssText = 'font-size:19px;margin:0 0 8px';
    dialog.setAttribute('aria-labelledby', title.id);
    const text = document.createElement('p');
    text.textContent = link;
    text.style.cssText = 'margin:0 0 20px;overflow-wrap:anywhere';
    const row = document.createElement('div');
    row.style.cssText = 'display:flex;gap:12px';

    const finish = (isCancelled: boolean) => {
      forgetBack();
      forgetLock();
      dialog.close();
      dialog.remove();
      resolve({ isCancelled });
    };
    const choice = (label: string, colours: string, onclick: () => void) => {
      const one = document.createElement('button');
      one.textContent = label;
      one.style.cssText = `${button};${colours}`;
      one.onclick = onclick;
      row.append(one);
    };
    choice(t('common.button.cancel'), 'background:#E9EDF5;color:#1C1C1C', () => finish(true));
    choice(t('common.button.share'), 'background:#0866FF;color:#FFF', () => {
      globalThis.open(address, '_blank', 'noopener');
      finish(false);
    });
    const forgetLock = onLocked(() => finish(true));
    const forgetBack = onBack(() => {
      finish(true);
      return true;
    });
    dialog.oncancel = () => finish(true);
    dialog.onclick = (event) => event.target === dialog && finish(true);
    dialog.append(title, text, row);
    document.body.append(dialog);
    dialog.showModal();
  });
