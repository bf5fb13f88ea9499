import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useRef, useState } from 'react';
import { readCardRecord } from '../../../api';
import { useTimer } from '../../../components/pages/hooks';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { asksPhone, loadCard } from './loadCard';

/** The home is seen first, and then what it asks for. */
const phoneDelay = 1000;

/** Loads the card's records whenever its home is looked at. `phoneSheet` proves the phone again, when that is asked for. */
export function useCardHome(phoneSheet: RefObject<BottomSheetModalHandle | null>) {
  // What the last visit has stored is there at once, and asked for anew.
  const [isFirst, setFirst] = useState(() => !readCardRecord('issue_card') || !readCardRecord('balance'));
  // Whether there is a card. A later failure doesn't take back what was answered, nor the application that has begun.
  const [isKnown, setKnown] = useState(false);
  const timer = useTimer();
  const isSeen = useRef(false);

  const getData = useCallback(async () => {
    try {
      await loadCard();
      setKnown(true);
    } catch (failure) {
      // Without a card there is nothing to prove the phone for.
      if (asksPhone(failure) && isSeen.current && readCardRecord('issue_card')) {
        timer.start(() => phoneSheet.current?.open(), phoneDelay);
      }
    }
    setFirst(false);
  }, [phoneSheet, timer]);

  useFocusEffect(
    useCallback(() => {
      isSeen.current = true;
      void getData();
      return () => {
        isSeen.current = false;
        timer.stop();
      };
    }, [getData, timer]),
  );

  return { isFirst, isKnown, setKnown, getData };
}
