export default {
  rate_des: 'Your total rate will be %{rate}% effect from %{date}',
  credit_line: 'Integrated',
  isolated: 'Isolated',
};
