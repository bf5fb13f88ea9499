export default {
  title: 'Crypto Deposit',
  desc: 'Deposit cryptocurrencies and stablecoins to your Tarvelle wallet.\nEarn 4% APY on USD-backed stablecoins, or use your coins as collateral for a credit line.',
  apy_des: 'Which cryptocurrency would you like to deposit?',
  warning:
    'You can deposit as much as you like, but you only earn interest on the first %{limit_crypto} or equivalent value for each supported asset.',
  stablecoin_note: "It will be credited into your %{crypto} balance and you can't swap it to USD balance directly",
};
