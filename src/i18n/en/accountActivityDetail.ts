import { settings } from '../../settings';

export default {
  date: 'Date',
  copy_address: 'Copy Address',
  status: {
    pending: {
      label: 'In progress',
    },
    purchasing: {
      label: 'In progress',
      desc: 'We’re processing your order. There’s nothing you need to do.',
    },
    coin_minting: {
      label: 'In progress',
    },
    coin_burning: {
      label: 'In progress',
    },
    transferring: {
      label: 'In progress',
    },
    redeeming_ach: {
      label: 'Processing (ACH)',
      desc: 'Your money is on its way to your bank account by ACH. This normally takes 3-5 business days. Please see our service times for more.',
    },
    redeeming_wire: {
      label: 'Processing (Wire)',
      desc: 'Your money is on its way to your bank account by wire. This normally takes 1-2 business days. Please see our service times for more.',
    },
    redeeming_zelle: {
      label: 'Processing (Zelle)',
      desc: 'Your money is on its way to you through Zelle. This normally takes 1 business day. Please see our service times for more.',
    },
    redeeming_fiat: {
      label: 'In progress',
      desc: 'Your money is on its way to your bank account. Times vary with the bank and its location: please see our service times.',
    },
    cancelled: {
      label: 'Cancelled',
      desc: 'This order was cancelled.',
    },
    done: {
      label: 'Successful',
      desc: 'This order is complete.',
    },
    holding: {
      label: 'In progress',
    },
    transferring_failed: {
      label: 'Failed',
      desc: `This transfer didn’t go through. If you need help, please email us at ${settings.EMAIL_SUPPORT}.`,
    },
    approving: {
      label: 'In progress',
      desc: 'Our team is reviewing your order. We’ll process it as soon as it’s approved.',
    },
    agent_approving: {
      label: 'In progress',
      desc: 'Our team is reviewing your order. We’ll process it as soon as it’s approved.',
    },
    token_transferring: {
      label: 'Transferring',
      desc: 'Your transfer was sent to the blockchain and is waiting to be confirmed.',
    },
    email_confirming: {
      label: 'Awaiting confirmation',
      desc: 'Please click the link in the email we sent you to confirm this order.',
    },
    timeout: {
      label: 'Order timed out',
      desc: 'This order wasn’t completed in time. Please create a new one.',
    },
    reversed: {
      label: 'Correction',
    },
  },
  deposit: {
    type: 'Type',
    zelle_note: 'Full Name',
    zelle_type: 'Zelle',
    venmo_note: 'Phone',
    venmo_type: 'Venmo',
    received_amount: 'Received amount',
    currency_amount: 'Currency amount',
    crypto_address: 'Crypto Address',
    ref_no: 'Reference No.',
    cancel_title: 'Confirmation',
    cancel_deposit: 'Are you sure you want to cancel this order?',
    txn_hash: 'Transaction hash',
    update_txhash: 'Update TxHash',
    network: 'Network',
    status: {
      approving: 'Waiting for admin approve',
      transferring_fiat: 'Transferring Fiat',
      transferred_fiat: 'Transferred Fiat',
      verifying: 'Verifying',
      matching: 'Matching',
    },
    upload_receipt: {
      image: 'Choose Image',
      file: 'Choose File',
    },
    zendesk: {
      required: 'Please upload file or image.',
      note: 'How can we help you with this deposit?',
      file_large_too: 'Uploaded file does not exceed %{value}. Please select image another.',
    },
  },
  withdraw: {
    fiat: 'Fiat',
    crypto: 'Crypto',
    collateral: 'Collateral',
    open_order: 'Open Orders',
    detail: 'Withdrawal detail',
    title: 'Withdrawal',
    date: 'Date',
    usd_amount: 'USD Amount',
    currency_amount: 'Currency Amount',
    benecifiary_name: 'Benecifiary Name',
    disbursement_to: 'Disbursement To',
    account_number: 'Account Number',
    ref_no: 'Reference No.',
    to_address: 'To Address',
    payment_method: 'Payment method',
    routing_number: 'Routing number',
    fee: 'Fee',
    complete: 'Complete',
  },
  transfer: {
    to_email: 'To Email',
    from_email: 'From Email',
    note: 'Note',
  },
};
