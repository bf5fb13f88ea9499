/**
 * Holds one fixed connection-failure message, which has no placeholders and so needs no values
 * from the caller.
 */
export default {
  check_network: 'Connection failed. Please check network internet settings.',
};
