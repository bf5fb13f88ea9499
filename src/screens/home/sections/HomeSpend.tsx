import { BigNumber } from 'bignumber.js';
import { useSelector } from 'react-redux';
import { AptoReducerEnums, type RootState } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';
import { HomeCardItem } from '../parts/HomeCardItem';
import { HomeCards } from '../parts/HomeCards';
import { HomeMainCard } from '../parts/HomeMainCard';
import { pictures } from '../pictures';

/** The rewards of the debit card that wait to be claimed. */
export function pendingReward(tickets: unknown): number {
  if (!Array.isArray(tickets)) return 0;
  const waiting = tickets.filter((ticket) => ticket?.status === 'pending');
  return BigNumber.sum(0, ...waiting.map(({ total }) => Number(total) || 0)).toNumber();
}

export function HomeSpend() {
  const tickets = useSelector(
    (state: RootState) => state.apto[Utils.getReduxKeyFromUser(AptoReducerEnums.ticket_reward)],
  );
  return (
    <HomeCards
      title="home.spend"
      main={
        <HomeMainCard
          title="apto.title"
          desc="apto.desc"
          isReward={pendingReward(tickets) > 0}
          ground={['#7A64F0', '#3A2A9E']}
          picture={pictures.debitCard}
          screen={Route.APTO_GROUP}
        />
      }
    >
      <HomeCardItem title="credit.title" desc="credit.desc" picture={pictures.credit} screen={Route.CREDIT_GROUP} />
      <HomeCardItem
        title="voucher.title"
        desc="voucher.desc"
        picture={pictures.voucher}
        screen={Route.VOUCHER}
        isRequired2Fa
        checkSuspendWithdrawalTo
      />
    </HomeCards>
  );
}
