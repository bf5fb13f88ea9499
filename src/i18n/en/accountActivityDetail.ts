export default {
  date: 'Date',
  copy_address: 'Copy Address',
  status: {
    pending: {
      label: 'In progress',
    },
    purchasing: {
      label: 'In progress',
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
    },
    redeeming_wire: {
      label: 'Processing (Wire)',
    },
    redeeming_zelle: {
      label: 'Processing (Zelle)',
    },
    redeeming_fiat: {
      label: 'In progress',
    },
    cancelled: {
      label: 'Cancelled',
    },
    done: {
      label: 'Successful',
    },
    holding: {
      label: 'In progress',
    },
    transferring_failed: {
      label: 'Failed',
    },
    approving: {
      label: 'In progress',
    },
    agent_approving: {
      label: 'In progress',
    },
    token_transferring: {
      label: 'Transferring',
    },
    email_confirming: {
      label: 'Awaiting confirmation',
    },
    timeout: {
      label: 'Order timed out',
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
    cancel_deposit: 'Are you sure you want to cancel this order?',
    txn_hash: 'Transaction hash',
    update_txhash: 'Update TxHash',
    network: 'Network',
    status: {
      approving: 'Waiting for admin approve',
      transferring_fiat: 'Transferring Fiat',
      transferred_fiat: 'Transferred Fiat',
      verifying: 'Verifying',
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
    currency_amount: 'Currency Amount',
    benecifiary_name: 'Benecifiary Name',
    disbursement_to: 'Disbursement To',
    account_number: 'Account Number',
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
