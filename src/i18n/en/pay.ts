/**
 * Supplies three fixed payment labels; the amounts beside them have to be rendered separately,
 * since no label has a placeholder.
 */
export default {
  title: 'Pay',
  total_payment: 'Total payment',
  late_payment_fee: 'Late payment fee',
};
