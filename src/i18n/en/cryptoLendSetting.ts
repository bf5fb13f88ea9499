export default {
  title: 'Crypto Lend – earn up to 7% APR on your idle cryptos',
};
