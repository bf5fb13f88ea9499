export default {
  title: 'Assignment Agreement',
  name: 'Name',
  currency: 'Currency',
  version: 'Version',
};
