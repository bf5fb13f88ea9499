/**
 * Labels the loan and loan originator details; the listing date goes inside its own parentheses.
 */
export default {
  title: 'Loans Details',
  title_originator: 'Loan Originator Details',
  title_payment_schedule: 'Payment Schedule',
  listed: '(Listed on %{date})',
  originator: 'Loan Originator',
  legal_entity: 'Legal Entity',
};
