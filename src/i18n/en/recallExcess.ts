/*
 * Supplies the texts for recalling excess collateral, including the notice shown when a coin is
 * blocked. The support address is read from settings once, as the module loads.
 */
import { settings } from '../../settings';

/**
 * block_recall mixes two substitutions. The template literal fills in the support address at load
 * time but leaves %{crypto} as plain text, because only a dollar sign before the brace is template
 * syntax. The coin name is therefore supplied later, and one value covers its three places in the
 * message.
 */
export default {
  title: 'Recall Excess',
  select_coin: 'Select coin',
  block_recall: `Sorry, you can't recall excess on %{crypto} collateral due to pricing volatility. We regularly review market activity and %{crypto} prices are highly volatile at the moment. We've therefore limited recall excess on %{crypto} to protect you from an increased risk of liquidation. For more information, please contact ${settings.EMAIL_SUPPORT}.`,
};
