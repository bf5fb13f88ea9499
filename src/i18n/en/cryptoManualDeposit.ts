export default {
  title: 'Manual deposit',
};
