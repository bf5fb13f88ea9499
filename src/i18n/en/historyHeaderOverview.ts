/**
 * Labels the interest and investment totals, the date range and the empty lists. The two keys that
 * start with a digit must stay quoted and be read with brackets, as in texts['2nd_empty_label'].
 */
export default {
  overview: 'Overview',
  total_interest: 'Total Interest',
  total_invest: 'Total Invest',
  interest: 'Interest',
  invest: 'Invest',
  from_date: 'From date',
  to_date: 'To date',
  invest_empty_label: 'You have no investments yet. Start investing now.',
  '2nd_empty_label': 'You haven’t bought any investments from others yet. Visit the secondary market.',
  '2nd_lo_empty_label': 'You haven’t bought or sold any loan originator investments yet. Visit the secondary market.',
};
