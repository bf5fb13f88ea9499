/**
 * Supplies the promotional texts for a free Diamond upgrade, exposed as referral_promotion. The
 * keys starting with 2nd are quoted because an identifier cannot begin with a digit, so direct
 * access needs brackets, as in texts['2nd_market_title'].
 */
export default {
  '2nd_market_title': 'Get priority on all secondary market orders with a free Diamond upgrade',
  '2nd_market_btn': 'Find out more >',
  see_how: 'See how',
  and: 'AND',
  promotion_countdown: 'Promotion ends in',
  account_membership_title: 'Upgrade to diamond free →',
  diamond_membership_upgrade: 'Diamond Membership Upgrade',
};
