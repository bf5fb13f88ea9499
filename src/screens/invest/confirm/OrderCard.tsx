import type BigNumber from 'bignumber.js';
import { StyleSheet, View } from 'react-native';
import { InvestmentCardStyle, ItemAmount, ItemNormal } from '../../../components';
import { t } from '../../../i18n';
import { PROMOTION_TYPE } from '../../../tables';
import { Utils } from '../../../utils';
import { covers, getTickets } from '../terms';
import { type LendOrder, splitOrder } from './order';

const usd = (amount: BigNumber.Value) => Utils.formatCoins(amount, 'USD');

function Rates({ rate, days }: { rate: string; days: number }) {
  return (
    <View style={InvestmentCardStyle.clRateTerm}>
      <ItemNormal label="invest.interest_rate" value={rate} style={styles.wide} />
      <ItemNormal label="invest.term" value={t('invest.ordered_days', { days })} />
    </View>
  );
}

/** The first dollars that somebody ever lends earn more. */
function FirstInvest({ order }: { order: LendOrder }) {
  const { term, promotion } = order;
  const { promoted, rest } = splitOrder(order);
  const promotedRate = `${promotion?.promotion_rate}% APR*`;
  return (
    <>
      <View style={InvestmentCardStyle.clAmountWrap}>
        <ItemAmount
          label="invest.amount"
          value={usd(promoted)}
          rate={promotedRate}
          desc="invest.first_invest"
          descValues={{ amount: promotion?.promotion_amount }}
          style={styles.wide}
        />
        {rest.gt(0) && <ItemAmount label="invest.amount" value={usd(rest)} rate={`${term.rate}% APR`} />}
      </View>
      <Rates rate={`${promotedRate} - ${term.rate}% APR`} days={term.term_days} />
    </>
  );
}

/** New money earns more. */
function InvestHighInterest({ order }: { order: LendOrder }) {
  const { fromRate = order.term.rate, toRate = order.term.rate, term_days } = order.term;
  const { promoted, rest } = splitOrder(order);
  return (
    <>
      <View style={InvestmentCardStyle.clAmountWrap}>
        <ItemAmount label="invest.amount" value={usd(promoted)} rate={`${toRate}% APR`} style={styles.wide} />
        {rest.gt(0) && <ItemAmount label="invest.amount" value={usd(rest)} rate={`${fromRate}% APR`} />}
      </View>
      <Rates rate={promoted.gt(0) ? `${fromRate}% - ${toRate}% APR` : `${fromRate}% APR`} days={term_days} />
    </>
  );
}

/** The term's own rate, with lottery tickets for half a year. */
function InvestNormal({ order: { amount, term, promotion } }: { order: LendOrder }) {
  const { tickets, max_ticket } =
    covers(promotion, term) && term.terms === 6 ? getTickets(amount, promotion) : { tickets: 0, max_ticket: 0 };
  return (
    <>
      <View style={InvestmentCardStyle.clAmountWrap}>
        <ItemAmount label="invest.amount" value={usd(amount || 0)} style={styles.wide} />
        {tickets > 0 && (
          <ItemAmount
            label="invest.reward"
            value={t('invest.tickets', { count: tickets })}
            desc="invest.reward_desc"
            descValues={{
              from_date: Utils.formatLocaleDate(promotion?.from_date),
              to_date: Utils.formatLocaleDate(promotion?.to_date),
              max_ticket,
              amount_per_ticket: promotion?.amount_per_ticket,
            }}
          />
        )}
      </View>
      <Rates rate={`${term.rate}% APR`} days={term.term_days} />
    </>
  );
}

/** What will be lent, at which rate, for how long. */
export function OrderCard({ order }: { order: LendOrder }) {
  const { type } = splitOrder(order);
  if (type === PROMOTION_TYPE.FIRST_INVEST) return <FirstInvest order={order} />;
  if (type === PROMOTION_TYPE.HIGH_INTEREST) return <InvestHighInterest order={order} />;
  return <InvestNormal order={order} />;
}

const styles = StyleSheet.create({ wide: { flex: 1.5 } });
