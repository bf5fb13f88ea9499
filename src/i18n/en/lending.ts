/**
 * Holds one short label that marks something as new.
 */
export default {
  'new': 'New',
};
