export default {
  list_title_win: 'Congratulations!',
  list_des:
    'Earn some quick wins with the badges below.\nView all of your earned badges and progress towards others below.',
  request_des_trustpilot:
    "Want to snag a Supporter badge ($1 value) and 5 FREE Lending Lottery tickets? It's easy! Just %{name}. Then paste the link of your review below and click submit. Your rewards will be released to your account after being verified.",
  redeemed: 'Redeemed: ',
  section: {
    getting: 'Getting Started',
    warming: 'Warming Up',
    referring: 'Referring',
    winning: 'Winning',
    membership: 'Membership',
    debit: 'Spending',
  },
  notify_new_badge: {
    title: 'Badges Unlocked',
    des: 'Win rewards for trying new things on our platform. Go and see the badges you’ve already earned!',
    btn: 'Go!',
  },
  terms: {
    title: 'Terms & Conditions',
  },
  faq: {
    title: 'Frequently-asked questions (FAQs)',
  },
  quiz: {
    question: 'Question %{value}:',
    correct_question: 'Correct Answers',
    incorrect_question: 'Incorrect Answers',
    your_point: 'Redeem Points',
    redeem_point: 'Total Points',
    required_kyc_title: 'Submit KYC Required',
    required_kyc_des: "You're need submit KYC for this action",
    kyc_now: 'Submit KYC Now',
    message_completed:
      'You earned %{point} points with %{number} correct answers in total. Check later to see new quizzes',
  },
  daily_login: {
    title: 'Daily login',
    des: 'Earned %{point} points for your Daily Login activity',
    des2: 'Earned ',
    des3: ' for your Daily Login activity',
    btn: 'Claim',
    btn_come_back: 'Comeback Tomorrow',
  },
  mission_completed: {
    getting_started_on_2fa: "You've won the %{badge} badge and %{number} reward points.",
    activity_install_app: "Thanks for downloading our app. You've banked 1,000 membership points free!",
  },
  upload_file: {
    title: 'Upload the captured image',
  },
};
