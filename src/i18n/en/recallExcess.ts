export default {
  title: 'Recall Excess',
};
