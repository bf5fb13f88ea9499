/**
 * Holds the title for the list of invested loans.
 */
export default {
  title: 'Invested Loans',
};
