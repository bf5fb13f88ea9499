import { askAlert } from '../../../components';
import { t } from '../../../i18n';
import { showSystemAlert } from '../../../platform/alert';

/** Asks above an open sheet. It can only be left by an answer. */
export async function askSystem(message: string): Promise<boolean> {
  const buttons = [
    { text: t('common.button.no'), style: 'cancel' as const },
    { text: t('common.button.yes'), style: 'destructive' as const },
  ];
  return (await showSystemAlert({ title: '', message, buttons })) === 1;
}

/** The same above a screen. */
export async function askApp(message: string): Promise<boolean> {
  const buttons = [{ text: 'common.button.no' }, { text: 'common.button.yes' }];
  return (await askAlert({ title: '', des: message, buttons, cancelable: false })) === 1;
}
