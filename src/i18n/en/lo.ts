/**
 * Gives three loan help keys the same value, 'bottom', rather than a sentence.
 */
export default {
  help: {
    loan_type: 'bottom',
    buy_back_guarantee: 'bottom',
    loan_originated: 'bottom',
  },
};
