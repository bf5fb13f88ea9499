export default {
  desc: 'To continue, please update your app to the latest version.',
};
