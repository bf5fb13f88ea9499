import { useEffect, useRef, useState } from 'react';
import type { ScreenNavigation } from '../../../components/pages/screen';

/** Counts how often the screen has come to the front. */
export function useVisits(navigation: ScreenNavigation): number {
  const [visits, setVisits] = useState(1);
  const isAway = useRef(false);
  useEffect(() => {
    const leave = navigation.addListener('blur', () => {
      isAway.current = true;
    });
    const arrive = navigation.addListener('focus', () => {
      if (isAway.current) setVisits((before) => before + 1);
      isAway.current = false;
    });
    return () => {
      leave();
      arrive();
    };
  }, [navigation]);
  return visits;
}
