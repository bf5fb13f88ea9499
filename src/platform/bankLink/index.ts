import { settings } from '../../settings';
import { onBack } from '../backButton';
import type { BankLinkResult, OpenBankLink } from './types';

export type * from './types';

const { origin, href } = new URL(settings.DOMAIN_URL);

const dialogStyle =
  'width:min(420px,100vw);height:min(720px,94vh);max-width:none;max-height:none;margin:auto;padding:0;border:0;' +
  'border-radius:18px;overflow:hidden;background:#FFF;box-shadow:0 12px 40px #0006';

/** The platform's own page stands for the bank-linking service: one walks through it as through the real one. */
export const openBankLink: OpenBankLink = (token) =>
  new Promise((resolve) => {
    const dialog = document.createElement('dialog');
    dialog.style.cssText = dialogStyle;
    dialog.setAttribute('aria-label', 'Link your bank');
    const page = document.createElement('iframe');
    page.title = 'Link your bank';
    page.src = `${href}outside/bank-link?token=${encodeURIComponent(token)}`;
    page.style.cssText = 'width:100%;height:100%;border:0;display:block';

    const finish = (result: BankLinkResult) => {
      globalThis.removeEventListener('message', hear);
      forget();
      dialog.close();
      dialog.remove();
      resolve(result);
    };
    const hear = (event: MessageEvent) => {
      if (event.source === page.contentWindow && event.origin === origin) finish(event.data as BankLinkResult);
    };
    const forget = onBack(() => {
      finish({ end: 'left' });
      return true;
    });
    globalThis.addEventListener('message', hear);
    dialog.oncancel = () => finish({ end: 'left' });
    // Beside the page.
    dialog.onclick = (event) => event.target === dialog && finish({ end: 'left' });
    dialog.append(page);
    document.body.append(dialog);
    dialog.showModal();
  });
