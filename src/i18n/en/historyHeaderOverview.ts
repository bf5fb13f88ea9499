export default {
  overview: 'Overview',
  total_interest: 'Total Interest',
  total_invest: 'Total Invest',
  interest: 'Interest',
  invest: 'Invest',
  from_date: 'From date',
  to_date: 'To date',
};
