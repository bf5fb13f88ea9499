/**
 * Titles the Excel export and tells the user to allow Storage permission in Settings.
 */
export default {
  title: 'Export Excel',
  permission_require:
    'To function properly, Export file needs your permission. Go to Settings to allow permission for Storage.',
};
