import { CoinDepositServices, type CryptoDepositParams, type DepositAddress, useLoad } from '../../../api';
import { isOpenNetwork } from '../../../features';

/**
 * Whether the coin can come in at all, with its picture and first address, and how much of it can still be borrowed
 * against.
 */
export function useDepositCoin({ detail, collateral, groupCurrency }: CryptoDepositParams) {
  const network = groupCurrency?.find(isOpenNetwork) ?? groupCurrency?.[0];
  const ID = network?.ID || detail.ID || detail.Collateral?.ID || '';
  const lookup = useLoad<DepositAddress>(`address ${ID}`, () =>
    collateral
      ? CoinDepositServices.getCollateralAddress(ID)
      : CoinDepositServices.getExchangeAddress(detail.Symbol, network?.chain),
  );
  const cap = useLoad<number | null>('cap', async () => {
    const coinID = detail.ID || detail.Collateral?.ID;
    return (collateral && coinID ? await CoinDepositServices.getRemainingCap(coinID) : undefined) ?? null;
  });
  const known = collateral && lookup.data ? { ...lookup.data, networkID: ID } : undefined;
  return { lookup, known, cap: cap.data ?? undefined };
}
