export default {
  title: 'Account Settings',
  email: 'Email',
  your_account_number: 'Your account number',
  name: 'Name',
  old_password: 'Old password',
  new_password: 'New password',
  confirm_password: 'Confirm password',
  flex: 'Earn 4% APY on your balance with Veze',
  flex_question_des:
    'Veze lends your balance to borrowers and pays you interest every second. All lending is secured by the borrowers’ collateral, and you can withdraw anytime for free.\n\nWithout Veze, your balance is escrowed and insured at Prime Trust and earns no interest.',
  flex_on: 'Your balance is earning 4% APY through Instant-access investing. You can withdraw anytime for free.',
  flex_off: 'Your balance is escrowed with Prime Trust and insured to $130,000,000.',
  change_password: 'Change password',
  change_picture: 'Change picture',
  turn_off_flex: 'Your balance is escrowed with Prime Trust and insured to $130,000,000.',
  turn_off_flex_success:
    'Veze is off. Your balance is escrowed with Prime Trust, an accredited US financial institution, and insured across several bank accounts. You can withdraw anytime for free, but your balance doesn’t earn interest.',
  turn_on_flex: 'Your balance earns 4% APY through Instant-access investing. You can withdraw anytime for free.',
  turn_on_flex_success:
    'Veze is on. Your balance now earns 4% APY and is protected by borrower collateral. You can withdraw anytime for free.',
  invalid_password: 'Please make sure you have typed in your old password correctly',
  password_no_answer:
    'We didn’t get an answer. Your new password may hold already: if the old one doesn’t open your account, use the new one.',
  information_title: 'Information',
  bank_balance: 'Your balance at Prime Trust:',
  bank_balance_desc:
    'Your balance is held and insured by our custodian, Prime Trust. It earns no interest until you enable Instant-access investing again.',
  kyc_status: {
    verified: 'Verified',
    need_verify_email: 'Need verify email',
    un_verify: 'Unverified',
    processing: 'Processing',
    pending: 'Pending',
  },
  crypto_lend_settings: {
    title: 'Earn interest with your crypto',
    pay_collateral: 'Pay interest in: ',
  },
  address_book: {
    title: 'Saved wallet addresses',
    confirm_delete: 'Are you sure you want to delete this address?',
    no_record: 'No records',
  },
};
