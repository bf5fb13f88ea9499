/**
 * Supplies the texts for the market view, covering market figures, investing, the secondary market
 * and loan originator columns. The caller chooses between one_member and members by count: 1 gives
 * "1 member" and 3 gives "3 members". ends adds no unit of its own, so it reads properly when
 * given the finished days text: "30 days" becomes "30 days · Ends" plus the date. no_answer is for
 * an order whose result is unknown and sends the user to their purchases first, since ordering
 * again could buy twice. The 10-minute round length and Diamond priority are fixed wording that
 * must follow the real rules.
 */
export default {
  latest_match: 'Latest Match',
  '24h_change': '24H Change',
  '24h_high': '24H High',
  '24h_low': '24H Low',
  '24h_volume': '24H Volume',
  invest: {
    title: 'Invest',
    apr: 'APR',
    amount: 'Amount',
    secondary_market: 'Secondary Market',
    secondary_market_des: 'Buy an investment from another customer and earn interest for the rest of its term.',
    term_days: 'Term',
    interest: 'APR',
    invest_payment: 'Invest Payment',
    invest_confirm: 'Confirm',
    start_date: 'Start date',
    end_date: 'End date',
    confirm_desc:
      'Click confirm to start your term and begin earning interest. Once you confirm, you won’t be able to cancel your investment but can sell it on our secondary market.',
  },
  secondary_market: {
    title: 'Secondary Market',
    desc: 'Buy investments from other customers.',
    not_enough_balance:
      "Sorry, you don't have enough funds in your account. Please deposit %{extra_amount} USD to complete your order.",
    already_bought_2nd_market:
      "You've already joined the matching queue for this order. Our system will randomly select a buyer to fulfil this order in priority of membership level. If you're selected, your investment will start automatically and we'll notify you by email.",
    bought_2nd_market:
      "You've joined the matching queue for this order. Our system will randomly select a buyer to fulfil this order in priority of membership level. If you're selected, your investment will start automatically and we'll notify you by email.",
    order_taken: 'Sorry, this secondary market order has already been taken.',
    order_taken_des:
      'Keep missing secondary market deals? Upgrade to Diamond for first choice on all secondary market orders.',
    order_matched: 'Your investment had been matched unsuccessfully.',
    no_answer: 'Your order may have been placed. Please look at your purchases before you order again.',
    see_history: 'See my purchases',
    pending_title: 'Order Pool',
    starting_soon: 'Starting soon',
    round_ended: 'Round ended',
    round_is_cancelled: 'Round cancelled',
    current_round: 'Current',
    next_round: 'Next round',
    you: 'You',
    customer: 'Customer %{index}',
    open_round: 'Open round',
    diamond_round: 'Diamond round',
    round_detail:
      'All secondary market orders go into an order pool. We then randomly fulfil orders across 10-minute rounds. Diamond members get priority on the first round, during which you won’t be able to join the order pool unless you’re a Diamond member. Once the Diamond round ends, Open rounds begin. Open rounds are open to anyone, regardless of membership.',
    starting_time: 'Started',
    left_time: 'Remaining',
    member: 'Pool size',
    one_member: '%{count} member',
    members: '%{count} members',
    days: '%{days} days',
    ends: '%{days} · Ends %{date}',
    no_offers: 'No record',
    round_cancelled:
      'Thanks for your interest in this secondary market order. Unfortunately, the seller has canceled the sale so all rounds have ended. If the seller changes their mind, you’ll be able to bid for this order again when it appears in the list.',
    unable_to_cancel:
      'You can’t cancel this order. It might be cancelled by the seller or picked by another investor already.',
  },
  lo: {
    ob_amount: 'Amount',
    ob_apr: 'APR',
    ob_day: 'Remaining term',
    assignment_agreement: 'Assignment Agreement',
  },
};
