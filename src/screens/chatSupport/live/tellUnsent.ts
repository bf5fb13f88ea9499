import { askAlert } from '../../../components';
import { untilOpen } from '../../../navigation/navigationRef';
import { store } from '../../../store';

interface Unsent {
  isTheirs: () => boolean;
  /** Whether it still hasn't gone out, and nobody sees it. */
  isHidden: () => boolean;
  /** Why it was refused, where that is known. */
  reason?: string;
  open: () => void;
}

/** What somebody is asked at the moment comes first: one alert takes the place of another. */
const untilQuiet = () =>
  new Promise<void>((resolve) => {
    const isQuiet = () => store.getState().toast.alert === null;
    if (isQuiet()) return resolve();
    const forget = store.subscribe(() => {
      if (!isQuiet()) return;
      forget();
      resolve();
    });
  });

/** Whoever is just leaving hasn't seen what shows behind them, and a session that ends soon has its sign-in screen. */
const settling = 1500;

let isAsking = false;

/**
 * Whoever has written a message and gone elsewhere hears that it didn't go out, with a way back to it. One who is locked
 * out, or has to sign in again, hears it afterwards; nobody else does.
 */
export async function tellUnsent({ isTheirs, isHidden, reason, open }: Unsent): Promise<void> {
  for (;;) {
    await new Promise((resolve) => setTimeout(resolve, settling));
    await untilOpen();
    await untilQuiet();
    if (!isTheirs() || !isHidden() || isAsking) return;
    isAsking = true;
    const answer = await askAlert({
      title: 'chat_support.unsent.title',
      des: reason ?? 'chat_support.unsent.des',
      buttons: [{ text: 'common.button.later', style: 'cancel' }, { text: 'chat_support.unsent.see' }],
      cancelable: false,
      status: 'info',
    });
    isAsking = false;
    if (answer === 1) open();
    // Another alert, or the end of the session, has taken its place.
    if (answer !== undefined) return;
  }
}
