/**
 * Holds a single title nested under notify, so its full path from rest is
 * pet_donations.notify.title.
 */
export default {
  notify: {
    title: 'Feed & Give',
  },
};
