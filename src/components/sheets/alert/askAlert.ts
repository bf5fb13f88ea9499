import { type AlertButton, type AlertRecord, setAlert, store } from '../../../store';

type Question = Omit<AlertRecord, 'buttons' | 'callback'> & { buttons: AlertButton[] };

/**
 * Shows an alert and tells how it was left: the place of the pressed button, or nothing when it was closed beside its
 * buttons, or when another alert took its place.
 */
export function askAlert({ title, des, buttons, cancelable, status, hiddenIcon, styles }: Question) {
  return new Promise<number | undefined>((resolve) => {
    const answering = buttons.map((button, at) => ({
      ...button,
      onPress: () => {
        resolve(at);
        button.onPress?.();
      },
    }));
    store.dispatch(setAlert(title, des, answering, cancelable, status, hiddenIcon, styles));
    const own = store.getState().toast.alert;
    const unsubscribe = store.subscribe(() => {
      if (store.getState().toast.alert === own) return;
      unsubscribe();
      resolve(undefined);
    });
  });
}
