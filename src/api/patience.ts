import { useEffect, useState } from 'react';

/** How long anybody waits for what only decorates (promotions, where the phone is): it joins when it comes. */
const patience = 3000;

/** Ends with the errand, and after a while without it. It never fails. */
export const withPatience = (errand: Promise<unknown>): Promise<void> =>
  new Promise((resolve) => {
    const timer = setTimeout(resolve, patience);
    const end = () => {
      clearTimeout(timer);
      resolve();
    };
    errand.then(end, end);
  });

/** Whether a screen still waits for what only decorates it. */
export function usePatience(): boolean {
  const [isPatient, setPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setPatient, patience, false);
    return () => clearTimeout(timer);
  }, []);
  return isPatient;
}
