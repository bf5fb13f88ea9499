/*
 * Shows lottery cards in three Groups. Most of them are rendered without data from here; the
 * result card is the exception, fed from the period that the hook returns.
 */
import { useLotteryLastPeriod } from '../../../api';
import { ItemResult, LotteryResultCurrent, LotteryResultCurrentUserRewards } from '../../../features';
import { convertStringToArray } from '../../../features/lottery/balls';
import { LotteryGrandPrize } from '../../../screens/lottery/dashboard/LotteryGrandPrize';
import { Group } from './Group';

/** Cards of the lottery that stand outside of its screens, or in none yet. */
export function Lottery() {
  // Undefined until the data is there, so the second Group shows only its title at first. The
  // check also protects the reads of id and number, which would throw on undefined.
  const { data: week } = useLotteryLastPeriod();
  return (
    <>
      <Group name="This week, and who has won of late">
        <LotteryResultCurrent another />
        <LotteryResultCurrentUserRewards />
      </Group>
      <Group name="A week with what it has brought">
        {week && (
          <ItemResult
            title="lottery.result_before.title"
            id={week.id}
            numbers={convertStringToArray(week.number)}
            isShowDate
            isShowResult
          />
        )}
      </Group>
      <Group name="All prizes">
        <LotteryGrandPrize isFull />
      </Group>
    </>
  );
}
