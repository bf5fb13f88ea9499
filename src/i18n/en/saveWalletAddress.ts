/**
 * Supplies the texts for saving and deleting wallet addresses; saved and deleted report a finished
 * action, while remove labels the action itself.
 */
export default {
  name: 'Wallet name',
  saved: 'Your wallet has been saved successfully!',
  deleted: 'Your wallet address was deleted successfully.',
  remove: 'Delete this address',
};
