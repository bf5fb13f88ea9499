export default {
  title: 'Auto Invest',
  selected_plan: 'Selected plan',
  reinvest: 'Reinvest',
  start_investing: 'Start Investing',
  invest_risks: 'Investment Risks',
  brenmoor_platform: 'of Tarvelle Platform ',
  term_condition_link1: 'Assignment Agreement ',
  term_condition_link2: 'Terms of Services ',
};
