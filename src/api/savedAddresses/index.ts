import { knownRecords } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useShared } from '../useShared';

/** A wallet to which the customer has sent coins. */
export interface CryptoExternalAddress {
  ID: number | string;
  /** The customer's own name for it. */
  Name?: string;
  Address: string;
  Memo?: string;
  /** The code of a network. */
  Network?: string;
  Symbol?: string;
  IconURL?: string;
  /** What a list tells of the entry. */
  Crypto?: string;
}

/** What narrows the list: `crypto` is "collateral-" or "syscoin-" with the coin's id. */
export interface AddressQuery {
  crypto?: string;
  address?: string;
  memo?: string;
}

const url = 'api/auth/crypto-external-addresses';

/** Rejects when they can't be had. */
async function getSavedAddresses(params?: AddressQuery): Promise<CryptoExternalAddress[]> {
  const addresses = knownRecords<CryptoExternalAddress>(await fetchTool.get(url, { params }), url);
  return addresses.filter((one) => 'ID' in one && one.Address);
}

export const useSavedAddresses = () => useShared(url, getSavedAddresses);

const save = (data: Pick<CryptoExternalAddress, 'Name' | 'Address' | 'Memo' | 'Network' | 'Symbol'>): Order => ({
  url,
  data,
  changes: [url],
});
const remove = (ID: CryptoExternalAddress['ID']): Order => ({ url: `${url}/${ID}`, method: 'DELETE', changes: [url] });

/** The customer's book of wallets. What changes it is an order, to be sent by `useOrder`. */
export const SavedAddressServices = { getSavedAddresses, save, remove };
