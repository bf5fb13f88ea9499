export default {
  name: 'Wallet name',
};
