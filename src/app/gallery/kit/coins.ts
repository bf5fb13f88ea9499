/**
 * Gives the pickers their sample coins, with a symbol cut from the name (Bitcoin becomes BIT), and
 * the functions that read label and value from them.
 */
export const coins = ['Bitcoin', 'Ethereum', 'Tether', 'Polygon', 'Litecoin', 'Ripple', 'Solana'].map((Name) => ({
  Name,
  Symbol: Name.slice(0, 3).toUpperCase(),
}));
export const coinReaders = {
  getLabelOption: (coin: (typeof coins)[number]) => coin.Name,
  getValueOption: (coin: (typeof coins)[number]) => coin.Symbol,
};
