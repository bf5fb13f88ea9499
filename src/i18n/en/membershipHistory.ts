/**
 * Supplies the texts for the membership history list, its detail view and the unlocking of
 * rewards. The three unlock_detail pieces form one passage around a link, and the spaces ending
 * the first two keep the words apart once joined. The spaces around "and" do the same between a
 * points reward and a STAR reward.
 */
export default {
  title: 'Membership History',
  detail_title: 'Membership History Detail',
  get_level: 'Status',
  get_reward: 'Reward',
  rewards: {
    points: '%{points} point',
    star: '%{star} STAR',
    and: ' and ',
    unknown: 'Not Available',
  },
  date: 'Date',
  redeem: 'Redeem',
  redeem_desc:
    'We pay your reward once you’ve reviewed us on Trustpilot. Already done? Tap the unlock button and enter your Trustpilot username.',
  unlock_your_rewards: 'Unlock your rewards',
  unlock_detail_first: 'To unlock your rewards, please ',
  unlock_detail_link: 'review us on TrustPilot. ',
  unlock_detail_last:
    'Then enter your TrustPilot username below and click Submit. Your rewards will unlock immediately.',
  trust_pilot_username: 'TrustPilot Username',
};
