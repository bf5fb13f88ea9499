import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { appState } from '../../../platform/appState';
import type { WebPageHandle } from '../../../platform/webPage';
import type { RootState } from '../../../store';

/** Seconds for which the data can be seen until they go by themselves. */
const longest = 300;

/** Whether the card's data can be seen: on demand, for a while, and by nobody but who looks at this screen. */
export function useShownData(page: RefObject<WebPageHandle | null>) {
  const navigation = useNavigation() as unknown as ScreenNavigation;
  const [isShown, setShown] = useState(false);
  const left = useRef(longest);

  const toggle = () => {
    page.current?.run(isShown ? 'AptoPCISdk.hidePCIData()' : 'AptoPCISdk.showPCIData()');
    setShown(!isShown);
  };

  const tick = useEffectEvent(() => {
    left.current -= 1;
    if (left.current > 0) return;
    left.current = longest;
    toggle();
  });
  const hide = () => {
    if (isShown) toggle();
  };
  const leave = useEffectEvent(() => hide());
  // A report of an error takes a picture of the window along.
  const canReport = useSelector(({ toast }: RootState) =>
    toast.toasts.some(({ status, no_send_report }) => status !== 'SUCCESS' && !no_send_report),
  );
  useEffect(() => {
    if (canReport) leave();
  }, [canReport]);
  useEffect(() => {
    if (!isShown) return;
    const timer = setInterval(() => tick(), 1000);
    return () => clearInterval(timer);
  }, [isShown]);
  useEffect(() => {
    const app = appState.subscribe((state) => state !== 'active' && leave());
    const forget = navigation.addListener('blur', () => leave());
    return () => {
      app.remove();
      forget();
    };
  }, [navigation]);

  // A page answers before all its pictures are there: what was asked for until then is hidden, too.
  return { isShown, toggle, begin: hide };
}
