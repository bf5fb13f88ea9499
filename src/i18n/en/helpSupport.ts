/**
 * Labels the help and contact entries; the working hours hold a line break, so they need a view
 * that shows two lines.
 */
export default {
  title: 'Help & Support',
  desc: 'Help when you need it.',
  f_a: 'FAQs',
  support_center: 'Support Center',
  email: 'Submit Request (via Email)',
  contact_us: 'Contact us',
  working_times: '(Mon - Fri 9am - 5pm\nMon - Thurs 6pm - 3am PST)',
  follow_us: 'Follow us',
  chat: 'Community',
  version: 'Version',
  certification: 'Certification',
};
