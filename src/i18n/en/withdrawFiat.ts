import { settings } from '../../settings';

export default {
  title: 'Withdraw USD',
  detail:
    'Withdraw funds to your bank account via Wire, or ACH. Or, withdraw instantly as a gift card and get up to 3% cashback on 40+ retailers. All withdrawals – including gift cards – are free and unlimited.',
  bank_country: 'Bank country',
  account_number: 'Account number',
  beneficiary_name: 'Beneficiary name',
  swift_code: 'Swift code',
  bank_name: 'Bank name',
  note: 'Note (optional)',
  recipient: 'Recipient',
  full_name: 'Full name',
  receive_amount: 'Receive amount',
  routing_number: 'Routing number',
  ach_check_type: 'Ach check type',
  bank_account_type: 'Bank account type',
  business: 'Business',
  personal: 'Personal',
  checking: 'Checking',
  savings: 'Savings',
  recipient_email: 'Recipient (Email address)',
  your_kyc_name: 'Your KYC name: ',
  invalid_bank_name: `The beneficiary name must match the name you signed up with. Please enter another name or email us at ${settings.EMAIL_SUPPORT}.`,
  invalid_bank_info:
    'We couldn’t save your details. Please ensure there are no spaces in the account or routing numbers and then try again.',
  duplicated_bank:
    'Our system detects that account %{digits} at %{bank_name} is already in use. Please use a different bank account number and try again.',
  enter_new_bank: 'Enter a new bank account',
  thank_you: 'Thank you',
  confirm_title: 'Where should we send your funds to?',
  confirm_description: "Please check the recipient's bank info again.",
  confirm_description_pt: 'Your funds will be sent from your account number %{account_number} to your bank account.',
  confirm_success_detail1:
    "Your funds are on the way to your recipient's bank account. Times may vary based on the bank and location. Please view our service times for an estimation of when funds will reach you.",
  confirm_success_detail2:
    'While Tarvelle processes your deposit and withdrawals free of charge, transaction fees may be applied separately by your financial institution',
  confirm_success_detail3: `If you have any questions, please email us at ${settings.EMAIL_SUPPORT}.`,
  confirm_success_detail4:
    "Please click the verification link we've sent to your registered email address to verify your withdrawal. This link expires in 15 minutes. If you don't click this link, your withdrawal request will be canceled for security.",
  confirm_success_pt:
    'Prime Trust, our custodian, has sent you a verification link by email. Please click this link to approve your transaction otherwise it’ll be automatically cancelled.',
  wire_bank: 'Bank accounts for wire transfers',
  ach_bank: 'Linked bank accounts for ACH',
  not_support: 'There is no available method for you, please contact our support.',
  intermediary_fee: 'Intermediary bank fees',
  intermediary_fee_desc:
    'The global banking system is imperfect, and some banks lack the direct relationships that support international wire transfers. In that case, intermediary banks pass your wire on and may deduct their own fees. We have no control over these fees, so a little less than you sent might arrive.',
  methods: 'Ways to withdraw',
  no_linked_bank:
    'An account is linked when you deposit from it by ACH. Until then you can withdraw in one of the other ways.',
  gift_card_desc_1: 'Free. Instant. Up to ',
  gift_card_desc_2: '3% cashback.',
  please_select: 'Select',
  duplicate_bank:
    'This bank account might belong to more than one customer, so we’ve put your withdrawal on hold. To release it, please upload a current bank statement that shows the account is yours.',
  fee_on_top: 'A fee of %{fee} comes on top of the amount.',
  new_rate: 'The rate has changed. Please look at what you’ll receive now, and confirm again.',
  no_answer: 'Your withdrawal may have gone through all the same. Please look for it here before you try again.',
  prevent_non_us_pt:
    "Sorry, we're currently unable to process USD withdrawals to non-US banks.\n\nDue to an unusually high number of wire reversals, we’ve temporarily suspended USD withdrawals to banks outside of the US. If you’re a non-US resident, please note you can only withdraw in stablecoins or to a US bank account. We’re working with Prime Trust, our custodian, to reinstate fiat withdrawals for non-US customers and will let you know as soon as service resumes.",
  upload_bank_statement_success:
    'Your bank statement has successfully been submitted. Our customer service team will review your statement and get back to you shortly.',
  invalid_otp:
    "Sorry, your Google authentication code didn't match. Please check and try again. If the problem continues, check the date set on your phone. Google authentication won't work if the date set on your phone is incorrect.",
  invalid_otp_sms: 'SMS code not matched, please try again',
  payment_type: {
    fiat_bank_transfer: 'Bank Transfer',
    fiat: 'Wire Transfer',
    fiat_desc: 'Free. Unlimited.\n1-2 business days.',
    email: 'Zelle',
    email_desc: 'Free. Limited(*).\n1 business day.',
    email_desc_help:
      '* Zelle limits transactions to $1,000 per transaction and $3,000 per customer per week. If you’ve reached your personal limit or we’ve reached our weekly transaction limit, please choose another payment method.',
    paypal: 'Paypal',
    google_pay: 'Google Pay',
    venmo: 'Venmo',
    auto_bank: 'Checkbook (ACH)',
    plaid: 'ACH',
    plaid_desc: 'Free. Unlimited.\n3-5 business days.',
    gift_card: 'Gift Card',
    gift_card_desc: 'Free. Instant. Up to',
    gift_card_note: '3% cashback.',
  },
};
