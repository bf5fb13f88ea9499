/**
 * Titles the loan payment schedule and heads its date, principal and interest columns.
 */
export default {
  title: 'Loan Payment Schedule',
  date: 'Date',
  principal: 'Principal',
  interest: 'Interest',
};
