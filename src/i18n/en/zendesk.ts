export default {
  note: 'How can we help you with this withdrawal?',
  title: 'Submit Zendesk',
};
