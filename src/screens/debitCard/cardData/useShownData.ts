import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { appState } from '../../../platform/appState';
import type { WebPageHandle } from '../../../platform/webPage';
import type { RootState } from '../../../store';

/** Seconds for which the data can be seen until they go by themselves. */
const longest = 300;

/**
 * Whether the card's data can be seen: on demand, for a while, and by nobody but who looks at this screen. `html` is the
 * page that draws them: another one begins masked.
 */
export function useShownData(page: RefObject<WebPageHandle | null>, html: string | undefined) {
  const navigation = useNavigation() as unknown as ScreenNavigation;
  /** The page on which they are asked for, and the one that is there with its scripts. */
  const [wanted, setWanted] = useState<string>();
  const [loaded, setLoaded] = useState<string>();
  const isShown = wanted !== undefined && wanted === html;
  const left = useRef(longest);

  const show = () => page.current?.run('AptoPCISdk.showPCIData()');
  const toggle = () => {
    setWanted(isShown ? undefined : html);
    if (loaded !== html) return;
    if (isShown) page.current?.run('AptoPCISdk.hidePCIData()');
    else show();
  };
  const hide = () => {
    if (isShown) toggle();
  };
  const begin = () => {
    // The same page, loaded anew.
    if (loaded === html) return hide();
    setLoaded(html);
    // Asked for while the page was still on its way.
    if (isShown) show();
    else setWanted(undefined);
  };

  const tick = useEffectEvent(() => {
    left.current -= 1;
    if (left.current > 0) return;
    left.current = longest;
    toggle();
  });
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

  return { isShown, toggle, begin };
}
