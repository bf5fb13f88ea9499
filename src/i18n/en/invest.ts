/*
 * Supplies the wording for placing an investment, from amount and term through promotions to
 * payment by crypto, bank transfer, linked bank or Zelle. The support address comes from settings
 * and is built into several messages once, when the module loads, so a later change to settings
 * does not reach them. Marks such as %{amount} are different: JavaScript leaves them as plain
 * characters, and whoever shows the text has to supply a value under exactly that name. Renaming a
 * mark here therefore means renaming the value passed for it as well.
 */
import { settings } from '../../settings';

/**
 * Strings that end in a space are first halves: note or note_first_invest runs straight into
 * note_link, so trimming them would join two words. With rate 8 and amount 50, the latter opens
 * "Earn 8% APR on the first $50 you invest"; the dollar and percent signs belong to the text, so
 * pass bare numbers. Messages that insert settings need backticks, since in ordinary quotes the
 * ${...} would be shown as typed. Limits such as $5,000 are written out and do not follow any
 * setting, and the example of 3 tickets for $300 agrees with amount_per_ticket only when that is
 * 100.
 */
export default {
  title: 'Lend USD',
  des: 'How much do you want to lend?',
  slogan: 'Your terms. Best rates. Backed by crypto.',
  invest_now: 'Invest now',
  amount: 'Amount',
  interest_rate: 'Rate',
  term: 'Term (day)',
  days: '%{days} days',
  ordered_days: '%{days} Days',
  using_current_balance: 'Invest using your current balance: ',
  note: 'Need your money before your term ends? You can sell your investment on our ',
  note_first_invest:
    'Earn %{rate}% APR on the first $%{amount} you invest. Need your money before your term ends? You can sell your investment on our ',
  note_link: 'secondary market.',
  confirm_title: 'Confirm your investment order',
  min_amount_fiat: 'Please enter an amount larger than %{amountFiat} %{currency}',
  min_amount_crypto: 'Please enter an amount larger than %{amountCrypto} %{currency}',
  not_enough_balance: `Sorry, something went wrong. Please take a screenshot of this error and send it to ${settings.EMAIL_SUPPORT} with a short description of what happened.`,
  no_answer:
    'Your investment may have been placed all the same. Please look at your investments before you place another one.',
  see_investments: 'See my investments',
  not_enough_balance_promotion:
    'Please deposit $%{amountPromotion} and then return to this page to complete your order.',
  extra_maximum_balance_promotion: 'The maximum you can lend is $%{extra_amount}',
  limited_time_only: 'Limited time only',
  limited_time_only_desc: 'This promotion applies from %{from_date} to %{date}.',
  back_invest_promotion_label: 'Earn 10% APR when you invest in any fixed-term loan (?)',
  back_invest_promotion_desc:
    'This special promo is for you only! Invest in any of our fixed-term loans to earn 10% for the entire term. Remember though, this promotion expires %{to_date}',
  back_deposit_promotion_label: 'Earn 10% APY on your instant-access account (?)',
  back_deposit_promotion_desc:
    'When you deposit new money into your instant-access account, it’ll earn 10% APY. Act fast, as this portion expires %{to_date}',
  balance_promotion_desc:
    'The most you can invest at the promotion rate: your new deposits minus your withdrawals since the promotion started.',
  new_money: 'Maximum promotion amount applied: ',
  high_term_promotion_label: 'Invest new money in any fixed-term loan to earn 10% APR.',
  high_term_promotion_desc: '* New money is calculated by new deposit minus withdrawals from %{from_date}.',
  promotion_only: '*Promotion only',
  promoted_rate: 'Promotion only',
  most_term_flexible: 'Most flexible',
  most_term_popular: 'Most popular',
  term_instant_access: 'Instant Access',
  length_of_term: 'Length of term',
  length_of_term_desc:
    'Choose instant access to withdraw your funds at any time for free. Otherwise, pick a fixed term to get our best rates.',
  recommend: 'Recommended',
  first_invest: '*First $%{amount} only',
  get_ticket_for_first_deposit: 'Win up to $10 million when you invest for the first time.(?)',
  get_ticket_for_first_deposit_desc:
    'Every $%{amount_per_ticket} you deposit into your account gets you 1 Lending Lottery ticket. That means if you deposit $300 you get 3 tickets. And even if you don’t win the grand prize, you can still win cash from $0.25 to $20,000!',
  get_ticket_for_high_term: 'Win up to $10 million when you invest in a 180-day fixed-term loan.(?)',
  get_ticket_for_high_term_desc:
    "Every $%{amount_per_ticket} newly deposited during the special offer period in a 180 day fixed-term loan gets you 1 Lending Lottery ticket. That means if you deposit $300 you get 3 tickets. And even if you don't win the grand prize, you can still win cash from $0.25 to $20,000!.",
  reward: 'Reward',
  tickets: '%{count} tickets',
  reward_desc:
    'From %{from_date} to %{to_date}, every $%{amount_per_ticket} you invest gets you 1 Lending Lottery ticket, up to a maximum of %{max_ticket} tickets.',
  bank_info: {
    bank_name: 'Bank name',
    account_name: 'Full name',
    account_name_1: 'Account name',
    account_number: 'Account number',
    routing_number_ach: 'Routing number for ACH',
    routing_number_wire: 'Routing number for Wire',
    routing_number_ACHWire: 'Routing number for ACH and Wire',
    account_address: 'Account address',
    account_type: 'Type',
    swift_code: 'Swift code',
    routing_number: 'Routing number',
    bank_address: 'Bank Address',
    amount: 'Amount',
    reference: 'Reference number',
    email: 'Email',
    phone: 'Phone',
    bank_phone: 'Bank phone',
    error: 'Sorry, we couldn’t load the bank details. Please try again.',
    no_fee_credit: 'No-fee credit',
    no_fee_credit_desc:
      'For wire from $%{amount} or over, you receive an additional credit of $%{fee} in your Tarvelle balance. This helps cover the wire fee. (One wire credit per week only)',
  },
  confirm_crypto: {
    wallet_address_title: '%{currency} Deposit Address',
    detail: 'Please transfer %{amount} %{currency} to the following wallet address to complete your investment.',
    wallet_address_detail:
      'Alternatively, scan this QR code directly from your mobile wallet to complete the transfer.',
    note_title: 'Please complete your transfer within 6 hours.',
    note_title_bellow: 'Your balance will be credited %{time} after the transaction is confirmed on the blockchain.',
    note_detail:
      'For the sake of security, this order will time-out after 6 hours. If you need a little longer, just re-enter the amount you’d like to invest when you’re ready.',
  },
  confirm_fiat: {
    note_title:
      'To avoid delays in processing your deposit, please include your reference number %{ref_number} when making the transfer.',
    note_detail: 'Do include your reference number %{reference} in the transfer description.',
    detail: 'Simply make a transfer of %{amount} %{currency} to complete your %{type}.',
  },
  confirm_usd: {
    choose_bank: 'Choose the way you want to pay',
    reference_number_label: 'Your reference number is',
    day_transfer_label: 'Please complete your transfer within 3 days.',
    day_transfer_value:
      'For the sake of security, this session will time-out after 3 days. If you need a little longer, just re-enter the amount you would like to invest when you’re ready.',
    note: "Please note it might take up to 1 hour to update your balance after receiving your deposit. We're working hard to reduce this time, so thanks for your patience.",
    reference_number_pt_value:
      'To receive your deposit you MUST include this reference number when your wire your funds from your bank.',
  },
  linked_bank: {
    note_right_label_1: 'By clicking Submit, you confirm: ',
    note_right_value_1:
      '1. You have linked a US checking account that supports outgoing ACH transfers.\n2. The amount you’re sending is less than $5,000, or if higher, you’ve agreed to split your transactions (up to a maximum of $10,000).\n3. You expect to keep the same linked bank account(s) for the next 60 days.\n4. You’ve read our linked banking and ACH transfers guide.',
    show_more: 'Show more',
    show_less: 'Show less',
    not_split_amount_error: `Sorry, something went wrong and we couldn't process your ACH transaction. Please try again later. If the problem continues, please contact us on ${settings.EMAIL_SUPPORT}.`,
    deposit_larger_5000: {
      confirm_1:
        'The maximum amount you can send via ACH in a single transaction is 5,000 USD.\nInstead, you can split your deposit over %{number_transactions} orders:',
      confirm_success:
        'Your deposit of $%{amount} was processed successfully.\n\nYou’re now earning %{rate}% APY on $%{inst_cred_limit} of Instant Credit. You can also reinvest your Instant Credit in a fixed-term loan for up to %{max_interest_rate}% APR.',
      confirm_note_success:
        'Please note: ACH deposits take 5-10 business days to clear (not including weekends) and your funds will be available for withdrawal 7 days after it clears.',
      confirm_error_1: 'Sorry, we couldn’t process all the transactions for your deposit. Here’s a summary:',
      confirm_error_2:
        'You’re now earning %{rate}% APY on $%{inst_cred_limit} of Instant Credit. You can also reinvest your Instant Credit in a fixed-term loan for up to 9% APR.',
      confirm_error_3:
        'ACH deposits take 5-10 business days to clear (not including weekends) and your funds will be available for withdrawal 7 days after the transaction clears.',
      confirm_error_4:
        'To transfer the remaining $%{unsuccessful_amount} for your deposit, create another deposit order.',
    },
    invest_larger_5000: {
      instant_credit_1: 'The investment below has already begun using your Instant Credit:',
      instant_credit_2:
        'Please note ACH transfers take 5-10 business days to clear and your other investments will start as soon as the funds are received.\n\nTo track investments, please visit your Accounts page.',
      confirm_success: 'The transfers for your investments were processed successfully.',
      confirm_note:
        'Please note ACH transfers take 5-10 business days to clear and your investments start as soon as we receive your funds.',
      confirm_error_1: 'Sorry, we couldn’t process all the transfers for your investments. Here’s a summary:',
      confirm_error_2: 'To recreate your canceled order, please visit our invest page.',
    },
    error_code: {
      unexpected_error: 'Failed due to something went wrong',
      insufficient_bank_account:
        'We’re sorry, but your deposit amount can’t be higher than %{limit_balance_per}% of your available bank balance. Please enter a smaller amount. Your current available balance is $%{available_balance} which means your limited balance can only be $%{limit_balance}.\nPlease ensure that you don’t exceed this limit while your deposit is being processed, otherwise you risk having an ACH reversal which will cost your money and suspend your account.',
      plaid_reach_limit: 'Cancelled due to Plaid limit',
      reach_limit: 'Cancelled due to Plaid limit',
      plaid_rule_not_found: `You can not make an ACH deposit at this time because your credit score is below zero. To resolve this issue, please contact customer support at ${settings.EMAIL_SUPPORT}`,
      plaid_bank_black_list: `Your account ending in %{account_mark} at %{bank_name} is temporarily suspended for deposits and withdrawals due to ACH reversals. Please contact our customer service team at ${settings.EMAIL_SUPPORT} to resolve the suspension of your account.`,
      plaid_unable_to_access_linked_bank:
        'Unable to access your linked bank account. Please log in to your bank account again.',
    },
  },
  zelle: {
    desc_1: 'Fast. Free. Easy.',
    desc_2: 'Up to $%{limit} per transaction',
    full_name: 'Full name',
    type: 'Type',
    amount: 'Amount ',
    send_to: 'Send to: ',
    excess_limit_2000:
      'The maximum amount you can send through Zelle is %{amount} USD. Please choose either a wire transfer or ACH transfer (available for linked US bank accounts only).',
    unavailable: 'Zelle isn’t available to you right now. Please choose a wire or an ACH transfer instead.',
    link_setup: 'How to link a US bank account for ACH transfers.',
    interest: 'Interest',
    your_ref: 'Your ref.',
    term: 'Term',
  },
  ach: {
    desc_1: 'Instant interest. Linked US banks only.',
    desc_2: 'Less than $5,000 per transaction',
  },
  wire: {
    desc: `Please include Reference Number %{ref_number} in Reference/Description box when you set up the wire with your bank. If we receive a wire from your bank that doesn’t include the Reference Number, the wire will get returned. Also, please make sure that the wire you select from your bank is a same-day wire transfer. Once you’ve made the transfer, email your wire receipt to ${settings.EMAIL_SUPPORT}.`,
    desc_1: 'Fast. Secure. Unlimited.',
    desc_2: 'Unlimited amount',
  },
};
