import { settings } from '../../settings';

export default {
  header: 'How much do you want to grow?',
  amount: 'Amount',
  start_growing: 'Grow your money',
  max_zelle:
    'The maximum you can send through Zelle is $%{zelle_limit}. For larger amounts, please choose wire transfer or ACH transfer (available for linked US bank accounts only).',
  excess_txn:
    'You’re allowed up to %{max_tx} active ACH transfers of up to $5,000 each. The amount entered would require %{number_of_tx} ACH transfers at once. Therefore, please choose another payment method or transfer your funds in batches.',
  max_txn:
    'Sorry, you already have %{already_tx} active ACH transfers. Please wait until these have cleared before starting a new transfer or choose another payment method.',
  limit_ach_tx: 'Why we limit ACH transfers',
  limit_ach_tx_desc:
    'ACH reversals can result in fees and the suspension of your account. To prevent this, we set the following upper limits on your account:\n\n• A maximum of $5,000 per transaction.\n• A maximum of %{max_pending_tx} active (not yet cleared) ACH transfers at any one time.\n\nIf you want to send more than these limits allow, please choose wire as your payment method.',
  confirm_ach:
    "You're about to deposit $%{amount} via Plaid ACH. Once you click Confirm, you will not be able to cancel the transfer.  \n\nPlease ensure you have sufficient funds in your bank account to avoid an ACH reversal. All ACH reversals result in temporary suspension of your account and fees up to $50 for each reversal.\n\n When you're ready, please click Confirm and start your transfer.",
  not_able_to_generate_ref_code: `Oops, we couldn’t generate a reference code for your deposit. Please refresh this page and try again. If the problem continues, drop us an email at ${settings.EMAIL_SUPPORT}.`,
  next: {
    title: 'What happens next',
    ach_choose: 'You choose which of your linked banks pays.',
    ach_link: 'You link your US checking account.',
    ach_confirm: 'You look at the details once more and confirm.',
    ach_credit: 'Up to $%{credit} is yours to invest right away, the rest in 4 to 7 business days.',
    ach_later: 'Your money is in your balance in 4 to 7 business days.',
    own_reference: 'You get our account details and a reference number of your own.',
    zelle_send: 'You send the money in your bank’s app, with your reference in the note.',
    zelle_arrives: 'It’s in your balance within an hour after it reaches us.',
    wire_send: 'You order a same-day wire at your bank, with your reference.',
    wire_arrives: 'It’s in your balance as soon as it reaches us.',
  },
  zelle_steps: {
    title: 'How to pay',
    open: 'Open your bank’s app and choose Zelle.',
    send: 'Send exactly %{amount} USD to %{email}.',
    reference: 'Write your reference %{ref_number} into the note, so that we know the money is yours.',
  },
  instant_credit: 'Instant credit',
  success_later:
    'Your deposit of $%{amount} was processed successfully.\n\nYour Instant Credit is in use. This deposit earns %{rate}% APY from the day it reaches us.',
  no_method: 'You can’t deposit US dollars from your country yet.',
  no_instructions: `This order can’t be paid here. If you have questions about it, drop us an email at ${settings.EMAIL_SUPPORT}.`,
  under_way: 'Your linked bank pays this order. There is nothing left for you to do.',
  no_answer:
    'Your deposit may have been placed all the same. Please look at your deposits before you place another one.',
  see_deposits: 'See my deposits',
  non_us_deposit_pt:
    'USD withdrawals are temporarily suspended for non-US bank accounts. Due to a high number of wire reversals, you can only withdraw USD to a US bank account for now.',
  your_credit_score: 'Your ACH credits: %{score}',
  transfer_line: 'ACH deposit %{number}: %{amount}',
  investment_line: 'Investment %{number}: %{amount} at %{rate}% for %{days} days',
  days: '%{count} days',
  no_fixed_term: 'No fixed term',
  verify_bank_first: 'You need to verify your bank first',
  choose_bank_first: 'Choose the bank that pays above, then you can submit.',
  link_bank_first: 'Link a bank above, then you can submit.',
  select_link_bank: 'Please choose a linked bank account below and then click Submit',
  available_deposits: 'Available deposits: ',
  available_instant_credit: 'Available instant credit: ',
  available_instant_credit_desc:
    "Your Instant Credit limit = Value of your current balance + $1,000 (max $5,000) For example, if you have a balance of $4,000, your Instant Credit limit is $5,000. If you use the entirety of that amount, the next transfer will not be credited in advance and you'll have to wait until the transactions are settled by banks.",
  plaid_note_label: 'Please note: ',
  plaid_note_desc:
    '⋅ ACH transfers are available for linked US bank accounts only and can take 4 to 7 business days to clear. However, if there’s an issue or discrepancy with information, the time might take longer as we’ll have to investigate.\n⋅ Tarvelle customers with no membership status can only make 1 ACH transfer at a time. Gold customers and above can make one extra transfer at a time.\n⋅ Every 30 points worth of credit gets you 1 more ACH transfer (5 maximum).\n⋅ You can make a maximum of 10 ACH transfers per month.',
  plaid_attention_label: 'Attention!',
  plaid_attention_desc:
    'To avoid an ACH reversal, please make sure you have sufficient funds within at least the next 48 hours in your bank account. The penalties for all ACH reversals result in a temporary suspension of your account as well as fees incurred.',
  plaid_attention_range: '⋅ 1st ACH reversal — $20 fee\n⋅ 2nd ACH reversal — $30 fee\n⋅ 3rd ACH reversal — $50 fee',
  deposit_promotion_ticket: 'Reward: %{ticket} ticket',
  deposit_promotion_ticket_desc:
    'For every $%{amount_per_ticket} you deposit into your account gets you 1 Lending Lottery ticket. That means if you deposit $%{amount} you get %{ticket} tickets. Each day we announce a new number (drawn at random) Monday to Sunday at 9pm PST.',
  upload_bank_statement: `Our system is showing that this deposit might result in an ACH reversal. Please upload a screenshot of a current bank statement to show that there’s enough funds in your account to deposit. After that, please email our customer support crew. ${settings.EMAIL_SUPPORT}`,
  needs_statement: 'Waits for your bank statement',
  plaid_unable_access_account_id: `Please try to link your bank account again. If you can not, then contact our customer support team on Live Chat or via email at ${settings.EMAIL_SUPPORT}.`,
  credit_score: {
    label_1: 'How much can you deposit via ACH?',
    desc_1:
      'To minimize ACH reversals (which result in bank fees), you earn a higher deposit limit with each successful deposit through our credit system.',
    desc_1_2:
      'You start with zero deposit credits, which gives you a deposit limit of 30% of your available bank balance. ',
    desc_1_3:
      'When your deposit succeeds, you earn 5 credits, which increases your deposit limit. The more points you earn, the higher your deposit limit:',
    desc_1_4: 'ACH credits',
    desc_1_5: 'The percentage you can deposit',
    label_2: 'What happens if your ACH is reversed?',
    desc_2: `For every ACH reversal, 10 points are deducted from your score. Your account will also be suspended until our customer support team resolves the issue. If your score drops below zero, please contact us on ${settings.EMAIL_SUPPORT}.`,
    point_0: 'From 0 to 5',
    point_5: 'From 5 to 10',
    point_10: 'From 10 to 15',
    point_15: '15 and above',
    point_0_desc: '30% of your available balance',
    point_5_desc: '40% of your available balance',
    point_10_desc: '50% of your available balance',
    point_15_desc: '70% of your available balance',
  },
  quiz: {
    title: 'DEPOSIT TUTORIAL & QUIZ',
    desc: 'Only when you pass our deposit tutorial quiz with a perfect 100% score can you make a deposit. This is our way to help you avoid ACH reversals which can incur fees.',
    wrong_answer: 'You have %{number} questions incorrectly. Please try again.',
  },
};
