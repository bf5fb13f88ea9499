export default {
  title: 'Auto Invest',
  desc: 'Set your maximum amount and start investing.',
  selected_plan: 'Selected plan',
  reinvest: 'Reinvest',
  reinvest_help: 'This option automatically invests borrower repayments in new loans, so your money never sits idle.',
  start_investing: 'Start Investing',
  term_condition: 'By clicking Start Investing, you agree to the ',
  invest_risks: 'Investment Risks',
  the_term: ', the ',
  and: 'and the ',
  brenmoor_platform: 'of Tarvelle Platform ',
  term_condition_link1: 'Assignment Agreement ',
  term_condition_link2: 'Terms of Services ',
  confirm: {
    '1': "You've selected the %{name} Plan and a maximum investment amount of %{amount} USD. It offers the highest rates and shortest terms, but a higher risk than our Diversified Plan. Do you want to proceed?",
    '2': "You've selected the %{name} Plan and a maximum investment amount of %{amount} USD. It offers a balance between risk and reward. Do you want to proceed?",
  },
};
