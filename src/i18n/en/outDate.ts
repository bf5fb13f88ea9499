/**
 * Supplies the two outcomes of a required app update: desc asks the user to update, while none
 * covers the case where no newer version can be had yet.
 */
export default {
  desc: 'To continue, please update your app to the latest version.',
  none: 'There’s no newer version to be had yet. Please try again later.',
};
