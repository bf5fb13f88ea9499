import { isOpen, onLocked, untilBack } from '../../navigation/navigationRef';
import { onBack } from '../backButton';
import type { ShowSystemAlert, SystemAlertButton } from './types';

export type { SystemAlert, SystemAlertButton } from './types';

const face = "-apple-system, 'SF Pro Text', 'Segoe UI', Roboto, Helvetica, Arial, sans-serif";
const colors = { default: '#2164DD', cancel: '#2164DD', destructive: '#CE4332' };

function element<Name extends keyof HTMLElementTagNameMap>(name: Name, style: string, text = '') {
  const made = document.createElement(name);
  made.style.cssText = style;
  made.textContent = text;
  return made;
}

const buttonStyle = ({ style = 'default' }: SystemAlertButton, isWide: boolean) =>
  `flex:1 1 ${isWide ? '100%' : '0'};position:relative;min-height:48px;border:0;border-top:1px solid #EEE;background:none;cursor:pointer;` +
  `font:${style === 'cancel' ? 700 : 500} 16px ${face};color:${colors[style]}`;

/** A browser's own alert stops the page and knows no buttons: this is the page's dialog, above everything else. */
const show: ShowSystemAlert = ({ title, message, buttons, cancelable = false }) =>
  new Promise((resolve) => {
    const all: SystemAlertButton[] = buttons?.length ? buttons : [{ text: 'OK' }];
    const dialog = element(
      'dialog',
      'border:0;border-radius:14px;padding:0;width:min(300px,calc(100vw - 40px));box-shadow:0 12px 40px #0004;color:#1C1C1C',
    );
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title);
    dialog.setAttribute('aria-modal', 'true');
    dialog.append(element('div', `padding:22px 20px 6px;text-align:center;font:600 17px/22px ${face}`, title));
    dialog.append(
      element('div', `padding:0 20px 20px;text-align:center;font:400 14px/20px ${face};white-space:pre-line`, message),
    );

    const close = (at?: number) => {
      for (const forget of listening) forget();
      dialog.close();
      dialog.remove();
      resolve(at);
      if (at !== undefined) all[at]?.onPress?.();
    };
    // Sheets below listen as well, and must hear nothing while this is open.
    const onKeyDown = (event: KeyboardEvent) => {
      event.stopPropagation();
      if (event.key !== 'Escape') return;
      // A second Escape would close it whatever the first one was told.
      event.preventDefault();
      if (cancelable) close();
    };
    globalThis.addEventListener('keydown', onKeyDown, true);
    const listening = [
      onLocked(close),
      onBack(() => {
        if (cancelable) close();
        return true;
      }),
      () => globalThis.removeEventListener('keydown', onKeyDown, true),
    ];
    const row = element('div', 'display:flex;flex-wrap:wrap');
    for (const [at, button] of all.entries()) {
      const made = element('button', buttonStyle(button, all.length > 2), button.text);
      made.onclick = () => close(at);
      row.append(made);
    }
    dialog.append(row);
    dialog.onclick = ({ target }) => {
      if (cancelable && target === dialog) close();
    };
    document.body.append(dialog);
    dialog.showModal();
  });

export const showSystemAlert: ShowSystemAlert = (alert) =>
  isOpen() ? show(alert) : untilBack().then(() => show(alert));
