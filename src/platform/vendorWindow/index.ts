import { isOpen, onLocked } from '../../navigation/navigationRef';
import { settings } from '../../settings';
import { onBack } from '../backButton';

const { origin, href } = new URL(settings.DOMAIN_URL);

const dialogStyle =
  'width:min(420px,100vw);height:min(720px,94vh);max-width:none;max-height:none;margin:auto;padding:0;border:0;' +
  'border-radius:18px;overflow:hidden;background:#FFF;box-shadow:0 12px 40px #0006';

interface VendorWindow<Result> {
  title: string;
  /** Of the platform's own page, which stands for the vendor's window. */
  path: string;
  /** What it comes to when the person closes the window. */
  left: Result;
  /** Handed over when the page says that it is ready; not in its address, where others could read it. */
  given?: unknown;
}

/** Shows a vendor's page over the application, in a browser, until it tells its result. It closes with the lock. */
export const openVendorWindow = <Result>({ title, path, left, given }: VendorWindow<Result>): Promise<Result> =>
  new Promise((resolve) => {
    if (!isOpen()) return resolve(left);
    const dialog = document.createElement('dialog');
    dialog.style.cssText = dialogStyle;
    dialog.setAttribute('aria-label', title);
    const page = document.createElement('iframe');
    page.title = title;
    page.src = href + path;
    page.style.cssText = 'width:100%;height:100%;border:0;display:block';

    const finish = (result: Result) => {
      globalThis.removeEventListener('message', hear);
      forgetBack();
      forgetLock();
      dialog.close();
      dialog.remove();
      resolve(result);
    };
    const hear = (event: MessageEvent) => {
      if (event.source !== page.contentWindow || event.origin !== origin) return;
      if (event.data.ready) page.contentWindow?.postMessage(given, origin);
      else finish(event.data as Result);
    };
    const forgetLock = onLocked(() => finish(left));
    const forgetBack = onBack(() => {
      finish(left);
      return true;
    });
    globalThis.addEventListener('message', hear);
    dialog.oncancel = () => finish(left);
    // Beside the page.
    dialog.onclick = (event) => event.target === dialog && finish(left);
    dialog.append(page);
    document.body.append(dialog);
    dialog.showModal();
  });
