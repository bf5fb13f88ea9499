/**
 * Holds only the heading of the secondary market history, exposed as secondary_market_history.
 */
export default {
  title: 'Secondary Market History',
};
