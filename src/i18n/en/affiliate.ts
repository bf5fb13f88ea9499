export default {
  title: 'Affiliate',
  header_title: 'You create, we pay',
  enter_email: 'Enter email address',
  invite_friend_empty: 'Refer now to earn Vorizediva badge and $20 reward.',
  reward_empty: 'Refer now to earn Vazovore badge and $20 reward.',
  new_reward: {
    title: 'Milestones',
    desc_1: 'Smash these depositor goals to earn ',
    desc_bold_1: 'our best rewards. ',
    desc_2: 'Milestone rewards are ',
    desc_bold_2: 'unlimited',
    desc_3: ' - we reset the timeline on every win',
    get: 'Get',
    refer_desc: 'when you refer %{max} people within %{term} days who deposit USD or borrow.',
    refer_expired: '%{expired} expire in %{expired_days}',
    note: 'Please note: All milestone awards must be manually approved which might take up to 2 business days.',
  },
  terms: {
    title: 'Terms & Conditions',
    general_terms: {
      title: 'General terms and conditions',
    },
    us: {
      title: 'Terms and conditions for earning prizes',
    },
  },
  summary: {
    reward: 'Invited friends',
    kyc_count: 'Pending Reward',
    reward_2: 'Successful referrals',
    kyc_count_2: 'Earned Reward',
  },
};
