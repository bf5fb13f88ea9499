import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { Utils } from '../../../utils';

/** What is left until a moment, from the first second on; nothing when it has passed. */
export function useCountdown(end: string | undefined, record: unknown): string | undefined {
  const [shown, setShown] = useState<{ record: unknown; text: string }>();
  useEffect(() => {
    const until = end ? dayjs(end) : undefined;
    const left = () => (until?.isValid() ? until.diff(dayjs(), 'second') : 0);
    if (left() <= 1) return;
    const timer = setInterval(() => {
      // The device can sleep between two ticks.
      const now = Math.max(left(), 0);
      setShown({ record, text: Utils.clockOf(now).join(' : ') });
      if (now === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end, record]);
  return shown?.record === record ? shown?.text : undefined;
}
