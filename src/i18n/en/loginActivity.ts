/**
 * Labels the login list; the device texts take a %{source} in parentheses, except browser, which
 * reads just 'Web'.
 */
export default {
  title: 'Login Activity',
  date: 'Date',
  source: 'Source',
  location: 'Location',
  ip_address: 'IP Address',
  device: {
    browser: 'Web',
    ios: 'iOS (%{source})',
    android: 'Android (%{source})',
    unknown: 'Unknown (%{source})',
  },
};
