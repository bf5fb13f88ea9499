export default {
  title: 'Auto Invest',
  title_des: 'Choose a plan and we’ll invest for you.',
  read_more: 'Read more',
  'short-term-strategy': {
    title: 'BEST INTEREST PLAN',
    desc_1: 'Short terms and our highest rates.',
    desc_2: 'For investors who want higher returns and accept a higher risk.',
    month: '%{from} - %{to} months',
    interest: 'Interest up to %{to}%',
    detail: 'Basic diversification',
    read_more:
      'This plan invests in loans with interest rates of about %{from_rate}% and remaining terms from %{from_term} to %{to_term} months. It offers the highest rates and shortest terms, but a higher risk than our Diversified Plan.',
  },
  'diversified-strategy': {
    title: 'DIVERSIFIED PLAN',
    desc_1: 'All loan types in one plan.',
    desc_2: 'For investors who want a balance between risk and reward.',
    month: '%{from} - %{to} months',
    interest: 'Interest from %{from}% - %{to}%',
    detail: 'Maximum diversification',
    read_more:
      'This plan invests in all types of loans with interest rates from %{from_rate}% to %{to_rate}% and remaining terms from %{from_term} to %{to_term} months. Your money is spread over many loans to lower your risk.',
  },
};
