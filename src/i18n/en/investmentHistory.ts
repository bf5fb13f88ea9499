/**
 * Holds the title for the history of crypto-backed investments.
 */
export default {
  title: 'Crypto-backed Investments History',
};
