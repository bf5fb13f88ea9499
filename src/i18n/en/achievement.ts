import { settings } from '../../settings';

export default {
  hi: 'Hi, %{name}!',
  won: 'Reward %{count}/%{total}',
  points: '%{count} points',
  tickets: ' + %{count} tickets',
  trial: '%{amount} (trial bonus)',
  do_it_now: 'Do it now',
  see_more: 'See more benefits',
  share: {
    facebook: 'Share to Facebook',
    twitter: 'Share to Twitter',
    text: '%{name} has achieved a new badge on Brenmoor\nClaim yours now!\n\n',
  },
  list_title_win: 'Congratulations!',
  list_des_win: 'You’ve won all of our badges. Thank you for being such a great customer!',
  list_des:
    'Earn some quick wins with the badges below.\nView all of your earned badges and progress towards others below.',
  request_des:
    "Thanks for requesting the %{name} badge. Please enter the link that supports your request below. We'll get back to you within two business days with a decision.",
  request_des_trustpilot:
    "Want to snag a Supporter badge ($1 value) and 5 FREE Lending Lottery tickets? It's easy! Just %{name}. Then paste the link of your review below and click submit. Your rewards will be released to your account after being verified.",
  request_des_appster:
    'Thanks for requesting the %{name} badge. Please upload the captured image containing your review on %{store_type} and we will get back to you within 2 business days with a decision.',
  request: {
    title: 'Submit the link go to your review',
    title_article: 'Submit the link go to your article',
    proof: 'Proof',
    still_reviewed: `Your badge request is still under review. If you've not had a response in two business days, please contact ${settings.EMAIL_SUPPORT}.`,
  },
  redeemed: 'Redeemed: ',
  section: {
    getting: 'Getting Started',
    getting_help: 'Badges for setting up your account.',
    warming: 'Warming Up',
    warming_help: 'Badges for your first investments, loans, and reviews.',
    referring: 'Referring',
    referring_help: 'Badges for telling your friends and readers about us.',
    winning: 'Winning',
    winning_help: 'Badges for our most active and loyal customers.',
    membership: 'Membership',
    membership_help: 'Badges for reaching a membership level.',
    debit: 'Spending',
    debit_help: 'Badges for spending with your debit card.',
  },
  notify_new_badge: {
    title: 'Badges Unlocked',
    des: 'Win rewards for trying new things on our platform. Go and see the badges you’ve already earned!',
    btn: 'Go!',
  },
  terms: {
    '1': '1. You need a verified account to win badges.',
    '2': '2. Each badge can be won once unless its description says otherwise.',
    '3': '3. We credit your reward once you’ve met the conditions of the badge.',
    '4': '4. The maximum reward you can earn from the Tarvelle Badges program is $%{value} in total.',
    '5': '5. Badges that need a review or an article are checked by our team within two business days.',
    '6': '6. Cash rewards are paid in USD to your Tarvelle balance.',
    '7': '7. Reward points count towards your membership level and expire after 180 days.',
    '8': '8. You can’t win badges with more than one account.',
    '9': '9. We may take back rewards that were won through fraud or abuse.',
    '10': '10. Tarvelle may change or end the badge program at any time.',
    title: 'Terms & Conditions',
    note: 'Note: rewards can’t be exchanged or transferred to another customer.',
  },
  faq: {
    title: 'Frequently-asked questions (FAQs)',
    des: `Can’t find your answer below? Email us at ${settings.EMAIL_SUPPORT}.`,
    faqs: [
      {
        title: 'What are badges?',
        des: 'Badges reward you for trying our products, inviting friends, and staying with us. Each one shows what to do and what you get for it.',
      },
      { title: 'Who can win badges?', des: 'Every customer with a verified account.' },
      {
        title: 'How do I win a badge?',
        des: 'Open a badge to see its conditions. Most are checked automatically. For some, we ask you for a link or a screenshot.',
      },
      {
        title: 'When do I get my reward?',
        des: 'We credit it once you’ve met the conditions. Badges that need a review or an article are checked within two business days.',
      },
      {
        title: 'Where can I see my progress?',
        des: 'Every badge shows how far you’ve come. You’ll find the badges you’ve already won in your badge history.',
      },
      {
        title: 'What are reward points good for?',
        des: 'They count towards your membership level, and a higher level brings you better rewards.',
      },
      { title: 'Can I win the same badge twice?', des: 'No, unless the description of the badge says so.' },
      {
        title: 'Why was my request declined?',
        des: 'We may not have been able to open your link or see your username. You can send a new one from the badge at any time.',
      },
      { title: 'Where can I learn more about your products?', des: 'Go blog', navigate: 'BLOG' },
    ],
  },
  quiz: {
    question: 'Question %{value}:',
    progress: 'Question %{number}/%{total}',
    failed: 'Fail',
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
    note: 'Please make sure your username and your review are clearly visible.',
  },
};
