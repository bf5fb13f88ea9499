export default {
  title: 'Auto Invest',
  read_more: 'Read more',
  'short-term-strategy': {
    title: 'BEST INTEREST PLAN',
    month: '%{from} - %{to} months',
    interest: 'Interest up to %{to}%',
    detail: 'Basic diversification',
  },
  'diversified-strategy': {
    title: 'DIVERSIFIED PLAN',
    month: '%{from} - %{to} months',
    interest: 'Interest from %{from}% - %{to}%',
    detail: 'Maximum diversification',
  },
};
