import { HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { TermDetail } from './TermDetail';

/** One investment on a page of its own. */
export const LotteryHistoryInvestDetail = ({ route }: ScreenProps<{ id?: string | number } | undefined>) => (
  <Wrapper bgImage={false}>
    <HorizontalHeader title="lottery.history.title" />
    <TermDetail id={String(route.params?.id ?? '')} />
  </Wrapper>
);
