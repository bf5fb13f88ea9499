export default {
  title: 'Account',
  sign_out: 'Sign Out',
  profile: 'Get Started',
  get_started_now: 'Get Started',
  get_started_des: 'KYC & Bank account',
  privacy: 'Privacy',
  security: 'Security',
  about: 'About',
  our_story: {
    title: 'Our Story',
    desc: 'Who we are and what we do.',
  },
  blog: {
    title: 'Blog',
    desc: 'News, guides, and opinion.',
  },
  pricing_service_times: {
    title: 'Pricing & Service Times',
    desc: 'Fees, schedules, and limits.',
  },
  invest: {
    title: 'Invest',
    flex: {
      title: 'Deposit USD',
    },
    crypto_backed: {
      title: 'Lend USD',
    },
    crypto_lend: {
      title: 'Lend Crypto',
      desc: 'Get %{crypto_lend_rate}% APY on BTC, ETH, BNB and etc.',
    },
  },
  borrow: {
    title: 'Borrow',
    crypto_backed_loans: {
      title: 'Crypto-backed\nLoans',
    },
  },
  account: {
    title: 'Account',
    profile: {
      title: 'Profile',
    },
    membership: {
      title: 'Membership',
    },
    badge: {
      title: 'Your badges',
    },
    bank_account: {
      title: 'Link bank account',
    },
  },
  setting: {
    title: 'Settings',
    security: {
      title: 'Security',
    },
    notification: {
      title: 'Notifications',
      desc: 'You have changes to receive notifications.',
      to_enabled_notify: 'To enable, please open your settings',
      to_enabled_btn: 'Settings',
      to_enabled_not: 'Not now',
    },
  },
  history: {
    title: 'History',
    invest_crypto_backed: {
      sub_title: 'Investments',
    },
    invest_loan_originator: {
      sub_title: 'Investments',
      title: 'Loan Originator',
    },
    '2nd_crypto_backed': {
      sub_title: 'Secondary Market',
    },
    '2nd_loan_originator': {
      sub_title: 'Secondary market',
      title: 'Loan Originator',
    },
    loan: {
      title: 'Loans',
    },
    account_activity: {
      title: 'Transaction History',
    },
  },
};
