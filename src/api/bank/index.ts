import type { ChosenAccount, LinkProblem } from '../../platform/bankLink';
import { isRecord } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useShared } from '../useShared';
import type { WireBank } from './types';

export type * from './types';

const linked = 'api/plaid/';
const wire = 'api/auth/bank';
type ID = number | string;

const isBank = (value: unknown): value is WireBank => isRecord(value) && 'ID' in value;

export const wireBanksUrl = 'api/auth/banks';
/** Rejects when it fails. */
async function getWireBanks(): Promise<WireBank[]> {
  const banks = await fetchTool.get(wireBanksUrl);
  return Array.isArray(banks) ? banks.filter(isBank) : [];
}

/** The accounts for wires, once somebody wants them. */
export const useWireBanks = (isWanted = true) => useShared(isWanted ? wireBanksUrl : undefined, getWireBanks);

const reportLinkProblem = ({ message, requestID, sessionID }: LinkProblem) =>
  fetchTool.post(`${linked}link-error`, { RequestID: requestID, LinkSessionID: sessionID, ExtData: message });

const link = (account: ChosenAccount): Order => ({
  url: linked,
  data: {
    InstitutionID: account.institutionID,
    InstitutionName: account.institutionName,
    AccountID: account.id,
    AccountMask: account.mask,
    AccountName: account.name,
    AccountSubtype: account.subtype,
    AccountType: account.type,
    VerificationStatus: account.verificationStatus ?? '',
    PublicToken: account.publicToken,
    IsDefault: false,
  },
});

const change = (data: { ID: ID; IsDefault: true } | { ID: ID; VerificationStatus: string }): Order => ({
  url: linked,
  method: 'PUT',
  data,
});

/** `otp` is the authenticator's code. */
const unlink = (ID: ID, otp: string): Order => ({
  url: linked,
  method: 'DELETE',
  params: { ID },
  otpHeaders: { otp },
});

/** A new one, or with an `ID` the one that has it. */
const saveWireBank = (data: Omit<WireBank, 'ID'> & { ID?: ID }): Order => ({ url: wire, data, changes: [wire] });
const removeWireBank = (ID: ID): Order => ({ url: wire, method: 'DELETE', data: { ID } });

/** The customer's banks. What changes something is an order, to be sent by `useOrder` or `sendOrder`. */
export const BankServices = {
  getWireBanks,
  reportLinkProblem,
  link,
  change,
  unlink,
  saveWireBank,
  removeWireBank,
};
