import { type AlertButton, type AlertRecord, showAlert, store } from '../../../store';

type Question = Omit<AlertRecord, 'buttons' | 'callback'> & { buttons: AlertButton[] };

/**
 * Shows an alert and tells how it was left: the place of the pressed button, or nothing when it was closed beside its
 * buttons, or when another alert took its place.
 */
export function askAlert({ buttons, ...question }: Question) {
  return new Promise<number | undefined>((resolve) => {
    const answering = buttons.map((button, at) => ({
      ...button,
      onPress: () => {
        resolve(at);
        button.onPress?.();
      },
    }));
    const own: AlertRecord = { ...question, buttons: answering };
    showAlert(own);
    const unsubscribe = store.subscribe(() => {
      const { alert, nextAlert } = store.getState().toast;
      if (alert === own || nextAlert === own) return;
      unsubscribe();
      resolve(undefined);
    });
  });
}

interface YesOrNo extends Omit<Question, 'buttons'> {
  yes?: string;
  no?: string;
  /** What is agreed to can't be taken back: the yes is red. */
  isGrave?: boolean;
}

/** Asks a question of two answers. Only its yes counts as one: whoever leaves it otherwise has said no. */
export async function askYes({ yes = 'common.button.yes', no = 'common.button.no', isGrave, ...question }: YesOrNo) {
  const buttons: AlertButton[] = [
    { text: no, style: 'cancel' },
    { text: yes, style: isGrave ? 'destructive' : undefined },
  ];
  return (await askAlert({ ...question, buttons })) === 1;
}
