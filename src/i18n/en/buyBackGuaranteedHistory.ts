export default {
  title: 'Loan Originator Investments',
  title_des: 'Loan Originator Investments Detail',
  settings: 'Auto invest settings (%{count})',
  matched: 'Matched (%{count})',
  done: 'Done (%{count})',
  overview: 'Overview',
};
