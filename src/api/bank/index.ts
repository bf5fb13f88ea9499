import type { ChosenAccount, LinkProblem } from '../../platform/bankLink';
import { isRecord } from '../answers';
import { fetchTool } from '../fetchTool';
import { type ChosenFile, fileOrder } from '../fileOrder';
import type { Order } from '../sendOrder';
import { reload, useShared } from '../useShared';
import type { CaptchaHandle } from '../withCaptcha';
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

/** Everybody who shows banks, linked or for wires, asks for them again; ends when the new ones are there. */
export const reloadBanks = () => reload(linked, wireBanksUrl);

/** The platform looks after its link to a bank when it is asked for this; the answer itself is of no use here. */
const tendLink = async (ID: ID): Promise<void> => {
  await fetchTool.get(`${linked}public-token`, { params: { ID } });
};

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
  // The first one brings points. The banks are asked for once it is the default one.
  changes: ['api/auth/badge', 'saving-api/reward/membership'],
});

const change = (data: { ID: ID; IsDefault: true } | { ID: ID; VerificationStatus: string }): Order => ({
  url: linked,
  method: 'PUT',
  data,
  // Whoever changes one has the banks asked for.
  changes: [],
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

/** The statement that a withdrawal waits for. */
const handInStatement = (withdrawal: ID, file: ChosenFile, captcha: CaptchaHandle | null) =>
  fileOrder(`api/reserve/bank-verify/upload/${withdrawal}`, file, captcha);

/** The customer's banks. What changes something is an order, to be sent by `useOrder` or `sendOrder`. */
export const BankServices = {
  getWireBanks,
  tendLink,
  handInStatement,
  reportLinkProblem,
  link,
  change,
  unlink,
  saveWireBank,
  removeWireBank,
};
