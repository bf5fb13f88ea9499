export default {
  recall_excess: 'Recall Excess',
  enable_auto_topup_question:
    'Auto top-up enabled. Collateral value that falls to %{liquidateRate}% will be restored to %{autoTopUpRate}%.',
  disable_auto_topup_question:
    'Are you sure you want to turn off auto top-up? Your collateral will be liquidated if it falls to %{liquidateRate}%.',
};
