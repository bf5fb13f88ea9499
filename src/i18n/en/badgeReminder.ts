export default {
  '1st_deposit_reminder': {
    text0: "You're almost there! Deposit for the first time and get a $1 reward from ",
    link: 'the Icebreaker Badge.',
  },
  '3_consecutive_months_deposit_reminder': {
    text0: "You've deposited twice in 2 months – just one more deposit to win our ",
    link: 'Saver badge and reward',
    text1: '!',
  },
  '1st_invest_reminder': {
    text0: 'Invest now to unlock 18% APR on your first 30-day investment of at least $100 (and win ',
    link: 'your Bronze Investor badge',
    text1: '!)',
  },
  '2nd_invest_reminder': {
    text0: "You're on a streak! Invest again to win our ",
    link: 'Silver Investor badge and reward',
  },
  '3rd_invest_reminder': {
    text0: "You've almost done it! Just one investment away from winning our ",
    link: 'Gold Investor Badge',
  },
  '1st_borrow_reminder': {
    text0: 'Borrow now to win ',
    link: 'the Bronze Borrower badge and reward',
  },
  '2nd_borrow_reminder': {
    text0: "You're on a streak! Borrow again to win our ",
    link: 'Silver Borrower badge',
  },
  '3rd_borrow_reminder': {
    text0: "You've almost done it! Just one loan away from winning our ",
    link: 'Gold Borrower Badge',
  },
  '10k_borrow_reminder': {
    text0: "Keep going! You've almost won our ",
    link: 'Fundraiser badge',
    text1: ' worth $5',
  },
};
