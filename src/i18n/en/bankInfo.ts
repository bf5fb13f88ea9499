import { settings } from '../../settings';

export default {
  title: 'Step 2: Link Your Bank Account',
  us_linked_bank_title: 'Link your bank account to deposit via ACH',
  is_default: 'Default Bank',
  your_bank: 'your bank',
  error: 'Error',
  btn_add_bank: '+ Add new bank',
  btn_verify: 'Verify Now',
  us_linked_bank_des:
    'ACH transfers can take up to 10 business days to clear, with a maximum of $5,000 per transaction. In the meantime, you can invest right away with instant credit.',
  us_linked_bank_note:
    'You can link US checking accounts that are in your own name. Please keep your account linked for at least 60 days after a deposit.',
  linked_success: 'Linked new bank successfully',
  linked_fail: 'Linked new bank fail',
  verify_first: 'You need to verify your bank first',
  no_answer: 'We didn’t get an answer. Please look at your banks before you try again.',
  settings: 'Settings',
  btn_make_default: 'Set default',
  btn_remove: 'Remove',
  btn_edit: 'Edit',
  make_default_success: 'Set default bank successfully',
  make_default_fail: 'Set default bank fail',
  unlink_success: 'Unlink bank successfully',
  unlink_fail: 'Unlink bank fail',
  verify_success: 'Verify linked bank successfully',
  verify_fail: 'Verify linked bank fail',
  verifying: 'Verifying',
  verifying_des:
    'Your bank is verifying your account. This happens automatically and normally takes 1-2 business days.',
  remove_popup_title: 'Remove linked bank',
  remove_popup_des_note: 'Please note: ',
  remove_popup_des:
    'If you link this account again later, it gets a new bank ID. You then can’t withdraw deposits made under the old ID to this account for 60 days.',
  delete_inter_bank_popup_des: 'Are you sure you want to delete your bank account?',
  delete_inter_bank_popup_title: 'Confirm Delete',
  inter_bank_title: 'Add an International Bank account for manual transfers',
  inter_bank_des: 'Add the bank account you’d like to receive your wire withdrawals to.',
  inter_bank_note: 'The account must be in your own name.',
  add_new_bank_title: 'Add new bank',
  edit_bank_title: 'Edit bank',
  empty_bank: 'You have not linked any bank card.',
  get_started: 'To get started, click ',
  plaid_error: 'For further information about the error. Please go ‘here’',
  confirm_linked_bank_title: 'Transfer via ACH to earn %{rate}% instantly',
  confirm_linked_bank_title_later: 'Transfer via ACH to earn %{rate}%',
  confirm_ach_link: 'Need help? Check out our linked banking and ACH transfers guide.',
  deposit_less_limit:
    'Invest your deposit of %{inst_dep_amount} instantly while your ACH clears. Get %{rate}% APY through Instant-access investing or invest in a fixed term loan for up to 7%. (Please note: While you can invest your deposit instantly, you can’t withdraw it until your ACH clears.)',
  deposit_gather_limit:
    'Get an instant %{rate}% APY on %{inst_dep_amount}. The remainder of your deposit will credit when your funds reach us. Reinvest or withdraw your deposit when your ACH clears. ',
  deposit_later:
    'Your instant credit is in use, so this deposit will credit when your funds reach us. Reinvest or withdraw your deposit when your ACH clears.',
  invest_limit:
    'Get an instant %{rate}% APY on %{inst_dep_amount}. Your investment of %{amount} at %{rate} for %{term} will start after your ACH clears.',
  iban: 'IBAN',
  withdrawal_bank_title: 'How to withdraw to a linked bank account via ACH',
  withdrawal_bank_desc:
    'The bank accounts you linked earlier appear here. You can use them for free withdrawals at any time.',
  withdrawal_bank_note:
    'ACH withdrawals can only go to US bank accounts in your KYC name. International withdrawals aren’t possible.',
  withdrawal_bank_note_1:
    'To make deposits, please link a new account. You can withdraw to both your old and new accounts.',
  disabled: 'Disabled',
  disabled_desc: `ACH deposits and withdrawals with %{bank_name} are suspended due to ACH reversals. To resolve this, please contact us at ${settings.EMAIL_SUPPORT}.`,
};
