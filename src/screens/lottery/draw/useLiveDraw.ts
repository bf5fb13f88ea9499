import { useEffect, useEffectEvent } from 'react';
import { useIsScreenOpen } from '../../../components/pages/hooks';
import { Utils } from '../../../utils';

/** Shows the live draw while it is due, and ends it with its sound when another screen comes to lie over this one. */
export function useLiveDraw(isDue: boolean, time: string | undefined, show: (isShown: boolean) => void) {
  const isOpen = useIsScreenOpen();
  const turn = useEffectEvent(() => {
    if (!isOpen) show(false);
    // Under another screen nobody has counted: the number may have fallen meanwhile.
    else if (isDue && Utils.timeOf(time) > Date.now()) show(true);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever one of them changes
  useEffect(turn, [isOpen, isDue]);
}
