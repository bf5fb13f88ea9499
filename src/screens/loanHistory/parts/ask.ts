import { askYes } from '../../../components';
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
export const askApp = (des: string): Promise<boolean> => askYes({ des, cancelable: false });
