export default {
  detail_1:
    'Your available balance is $%{amount}. Another $%{total_pending_amount} is pending and will be available to withdraw on the following date(s):',
  detail_2:
    'A pending balance might be due to ACH deposits that have yet to clear, those in our 7-day holding period, or those subject to a temporary security restriction.',
};
