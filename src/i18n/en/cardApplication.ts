export default {
  email: 'Email address',
  birth_date: 'Date of Birth',
  full_name: 'Full name',
  address: 'Address',
  change_address: 'Change the address',
  accept: 'Accept Agreement',
  no_answer: 'We couldn’t find out whether your card was issued. Please open your debit card again in a moment.',
  pick_address: 'Pick Address',
  country: 'Country',
};
