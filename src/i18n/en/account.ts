export default {
  title: 'Account',
  greeting: {
    morning: 'Good Morning',
    afternoon: 'Good Afternoon',
    evening: 'Good Evening',
  },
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
    in_column: ' in ',
  },
  pricing_service_times: {
    title: 'Pricing & Service Times',
    desc: 'Fees, schedules, and limits.',
  },
  invest: {
    title: 'Invest',
    flex: {
      title: 'Deposit USD',
      desc: 'Earn interest every second. Withdraw anytime.',
    },
    crypto_backed: {
      title: 'Lend USD',
      desc: 'Fixed terms, backed by crypto collateral.',
    },
    originators: {
      desc: 'Lend to borrowers of our partners, loan by loan.',
    },
    crypto_lend: {
      title: 'Lend Crypto',
      desc: 'Get %{crypto_lend_rate}% APY on BTC, ETH, BNB, and more.',
    },
  },
  borrow: {
    title: 'Borrow',
    crypto_backed_loans: {
      title: 'Crypto-backed\nLoans',
      desc: 'Borrow against your crypto. No credit checks.',
    },
  },
  account: {
    title: 'Account',
    profile: {
      title: 'Profile',
      desc: 'Your personal details and password.',
    },
    membership: {
      title: 'Membership',
      desc: 'Your level, points, and benefits.',
    },
    badge: {
      title: 'Your badges',
      desc: 'Win rewards for trying new things.',
    },
    bank_account: {
      title: 'Link bank account',
    },
  },
  setting: {
    title: 'Settings',
    security: {
      title: 'Security',
      desc: 'Protect your account and withdrawals.',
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
    lending_lottery: {
      desc: 'Your Lending Lottery investments.',
    },
    invest_crypto_backed: {
      sub_title: 'Investments',
      desc: 'Your crypto-backed investments.',
    },
    invest_loan_originator: {
      sub_title: 'Investments',
      title: 'Loan Originator',
      desc: 'Your investments in loan originators.',
    },
    '2nd_crypto_backed': {
      sub_title: 'Secondary Market',
      desc: 'Crypto-backed investments you bought from others.',
    },
    '2nd_loan_originator': {
      sub_title: 'Secondary market',
      title: 'Loan Originator',
      desc: 'Loan originator investments you bought or sold.',
    },
    loan: {
      title: 'Loans',
      desc: 'Your loans and repayments.',
    },
    account_activity: {
      title: 'Transaction History',
      desc: 'Deposits, withdrawals, transfers, and interest.',
    },
  },
};
