import { useEffect, useState } from 'react';
import { appState } from '../../../platform/appState';
import { type Day, today } from '../periods';

/** People leave the application open overnight: whatever is said of this month or this week follows the clock. */
export function useToday(): Day {
  const [day, setDay] = useState(today);
  useEffect(() => {
    const look = () => setDay(today());
    const subscription = appState.subscribe(look);
    const timer = setInterval(look, 60_000);
    return () => {
      subscription.remove();
      clearInterval(timer);
    };
  }, []);
  return day;
}
