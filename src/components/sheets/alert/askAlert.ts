import { type AlertButton, type AlertRecord, setAlert, store } from '../../../store';

type Question = Omit<AlertRecord, 'buttons' | 'callback'> & { buttons: AlertButton[] };

/**
 * Shows an alert and tells how it was left: the place of the pressed button, or nothing when it was closed beside its
 * buttons, or when another alert took its place.
 */
export function askAlert({ title, des, buttons, cancelable, status, hiddenIcon, styles, isPublic }: Question) {
  return new Promise<number | undefined>((resolve) => {
    const answering = buttons.map((button, at) => ({
      ...button,
      onPress: () => {
        resolve(at);
        button.onPress?.();
      },
    }));
    const { type, payload } = setAlert(title, des, answering, cancelable, status, hiddenIcon, styles);
    const own = { ...payload, isPublic };
    store.dispatch({ type, payload: own });
    const unsubscribe = store.subscribe(() => {
      const { alert, nextAlert } = store.getState().toast;
      if (alert === own || nextAlert === own) return;
      unsubscribe();
      resolve(undefined);
    });
  });
}
