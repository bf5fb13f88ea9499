import { useLotteryLastPeriod } from '../../../api';
import { convertStringToArray, ItemResult } from '../../../features';

/** The numbers of last week, and the way to all weeks before. */
export function LotteryResultBefore() {
  const { data: period } = useLotteryLastPeriod();
  if (!period) return null;
  return (
    <ItemResult
      title="lottery.result_before.title"
      id={period.id}
      numbers={convertStringToArray(period.number)}
      itemNumLastColors={['#2E9B8D', '#A09839']}
      itemLastStyle={{ borderWidth: 2, borderColor: '#F7B500' }}
      isShowDate
      showBtnSeeAll
      containerStyle={{ marginTop: 12 }}
    />
  );
}
