export default {
  title: 'Login Activity',
  date: 'Date',
  source: 'Source',
  location: 'Location',
  ip_address: 'IP Address',
};
