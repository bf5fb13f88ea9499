import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

interface Opening {
  addListener(event: 'transitionEnd', listener: (event: { data: { closing: boolean } }) => void): () => void;
}

/** Screens that appear without a motion, and browsers, don't tell that they are there. */
const patience = 450;

/** Runs something heavy once the screen has come in, so that its motion stays smooth. */
export function useWhenOpened(run: () => void) {
  const navigation = use(NavigationContext) as unknown as Opening | undefined;
  const begin = useEffectEvent(run);
  useEffect(() => {
    let isDone = false;
    const once = () => {
      if (isDone) return;
      isDone = true;
      begin();
    };
    const forget = navigation?.addListener('transitionEnd', ({ data }) => {
      if (!data.closing) once();
    });
    const timer = setTimeout(once, typeof document === 'undefined' && navigation ? patience : 0);
    return () => {
      isDone = true;
      clearTimeout(timer);
      forget?.();
    };
  }, [navigation]);
}
