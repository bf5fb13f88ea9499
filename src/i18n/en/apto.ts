import { settings } from '../../settings';

export default {
  faqs: [
    {
      title: 'How much can I add to my card?',
      desc: 'Your daily limit depends on your ACH score. You’ll see what’s left for today whenever you add money.',
    },
    {
      title: 'How much can I spend?',
      desc: 'Up to the balance of your card. The card’s issuer also limits what can be spent in a day and in a month.',
    },
    {
      title: 'Can I withdraw cash from an ATM?',
      desc: 'Yes, with the physical card and your PIN. The card’s issuer limits how much cash you can take out in a day.',
    },
    {
      title: 'Are there ATM fees?',
      desc: 'The operator of the ATM may charge a fee. It’s shown on the screen before you confirm.',
    },
    {
      title: 'What does it cost to pay in another currency?',
      desc: 'The card’s issuer charges a foreign transaction fee. You’ll find the fee in the agreement you accepted for your card.',
    },
    {
      title: 'What is my credit balance?',
      desc: 'If you draw money from your credit line to your card, you owe it until you pay it back under Credit payment.',
    },
    {
      title: 'What happens if I pay late?',
      desc: 'You pay interest until you’ve paid back your credit. The rate for late payments is in the agreement you accepted for your card.',
    },
    {
      title: 'Who can get a card?',
      desc: 'US residents with a verified account. Diamond members can also get a physical card.',
    },
    {
      title: 'What if my card is lost or stolen?',
      desc: `Email us at ${settings.EMAIL_SUPPORT} at once, so that we can have the card blocked.`,
    },
    {
      title: 'What if I don’t recognize a payment?',
      desc: `Email us at ${settings.EMAIL_SUPPORT} as soon as you can. We’ll look into the payment together with the card’s issuer.`,
    },
    {
      key: 'rules',
      title: 'Where can I read the rules of the card?',
      desc: 'You’ll find everything in the terms and conditions of the card’s issuer.',
    },
    {
      title: 'How do I get lottery tickets with my card?',
      desc: 'You receive a ticket for every purchase. Claim your tickets under Rewards before they expire.',
    },
  ],
  title: 'Debit Card',
  desc: 'Spend your money anywhere online with the Tarvelle debit card',
  confirm_note_1: 'Please make sure all the information you’ve entered is correct before clicking Confirm.',
  sms_confirm_title: 'SMS verification',
  sms_confirm_desc:
    'Enter the 6-digit verification code that was sent to %{phone} below. The code is valid for 5 minutes.',
  verify_title: 'Verify Information',
  add_card: 'Add new Debit Card',
  agreement_title: 'Terms & Conditions',
  aval_balance: 'Daily balance',
  total_balance: 'Total balance',
  daily_limit: 'Your daily available balance has a %{limit} USD limit.',
  no_balance: 'We couldn’t load the balance of your card.',
  no_answer:
    'We couldn’t confirm that the money was added to your card. Please look at your transaction history before you try again.',
  add_fund_title: 'Add money',
  add_fund_desc: 'Add money from your account or draw it from your credit balance.',
  physical_card: 'Physical card',
  trans_history: 'Transaction history',
  card_statement: 'Statements',
  card_title: 'Here’s your digital debit card',
  card_sub_title: 'To view your card details, click the icon in the upper right corner of the card.',
  physical_card_non_diamond: 'To receive a physical debit card, you must reach Diamond membership.',
  physical_card_diamond_1: 'Spend your money world over with the\nTarvelle debit card',
  physical_card_diamond_2: 'Your card is now active',
  card_statement_title: 'Debit card statement',
  physical_card_title: 'Please enter the code found on your card to activate the card.',
  physical_card_enter_code: 'Activate code',
  address_note: '* If you’re a Diamond member, we’ll send a physical copy of the debit card to this address.',
  need_kyc: 'You must verify your ID (pass KYC) to get your debit card.',
  verify_kyc: 'Verify KYC Now',
  non_us:
    'We appreciate your interest in the Tarvelle debit card. Unfortunately, the card is available for US residents only',
  reward: {
    title: 'Rewards',
    title_desc: "You'll receive a lottery ticket for every purchase you make. No limitations.",
    desc: 'Your next ticket expires on\n%{date}.',
    total_reward: 'Total tickets',
    redeemed_reward: 'Claimed tickets',
    redeemable_reward: 'Available tickets',
    expired_reward: 'Expired tickets',
    btn_redeem_all: 'Claim all tickets',
  },
  ach_limit: {
    title: 'Funds taken from the following transaction(s):',
    deposit: '• %{amount} from %{bank} with the account ending in %{mask} on %{date}',
    credit_score: 'Your ACH score: %{point}',
    point: '%{score} point',
    points: '%{score} points',
    credit_score_desc:
      'Bank (ACH) deposits take 7 days to settle. Until then, you can add up to $250 a day of them to your card. With a score of 5 points it’s $500 a day, with 15 points $1,000 and with 30 points $2,500. Your score grows with each deposit that arrives.',
    time_reset: 'Reset daily at: %{date}',
    aval_balance_today: 'Amount you can deposit onto the card today: %{amount}',
    confirm: 'I confirm that I’m making this card deposit of my own free will and won’t dispute it.',
  },
};
