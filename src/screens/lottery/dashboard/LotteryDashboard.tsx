/*
 * Sets out the lottery's start page from parts that get no lottery data from here. The upper ones
 * are drawn at once, the lower three as soon as useRest allows it, which keeps the first render
 * small.
 */
import { HorizontalHeader, Wrapper } from '../../../components';
import { useRest } from '../../../components/pages/hooks';
import { LotteryResultBefore } from '../draw/LotteryResultBefore';
import { LotterySpinTime } from '../draw/LotterySpinTime';
import { LotteryMissions } from '../missions/LotteryMissions';
import { LotteryOverview } from '../parts/LotteryOverview';
import { LotteryWrapper } from '../parts/LotteryWrapper';
import { styles as shared } from '../parts/styles';
import { LotteryGrandPrize } from './LotteryGrandPrize';
import { LotteryInWeekTicket } from './LotteryInWeekTicket';

/** The week at a glance. Each part asks for what it shows. */
export function LotteryDashboard() {
  // While this is false the three lower parts are not mounted, so their hooks do not run and ask
  // for nothing yet.
  const hasRest = useRest();
  return (
    <LotteryWrapper>
      <Wrapper theme="dark" bgImage={false} isClear containerStyle={shared.container}>
        <HorizontalHeader heading="lottery.title" />
        <LotterySpinTime />
        <LotteryMissions />
        <LotteryOverview disabled />
        {hasRest && (
          <>
            <LotteryInWeekTicket />
            <LotteryGrandPrize />
            <LotteryResultBefore />
          </>
        )}
      </Wrapper>
    </LotteryWrapper>
  );
}
