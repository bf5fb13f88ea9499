import { useState } from 'react';
import { readLotteryRecord } from '../../../api';
import { ScreenStack, type ScreenTable } from '../../../components/pages/screen';

/** The lottery's own screens. Who comes for the first time sees them once their figures are there. */
export function LotteryNavigation({ screens }: { screens: ScreenTable }) {
  const [ordered] = useState(() => {
    const first = readLotteryRecord('summary') ? 'LOTTERY_TERM' : 'LOTTERY_LOADING';
    return { [first]: screens[first], ...screens };
  });
  return <ScreenStack screens={ordered} />;
}
