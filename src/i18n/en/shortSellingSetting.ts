export default {
  title: 'Set Take Profit & Stop Loss',
};
