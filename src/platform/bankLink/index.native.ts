import { createPlaidLinkSession, type LinkExit, type LinkSuccess } from 'react-native-plaid-link-sdk';
import { ownerOnly } from '../ownerOnly';
import type { BankLinkResult, OpenBankLink } from './types';

export type * from './types';

const readSuccess = ({ publicToken, metadata }: LinkSuccess): BankLinkResult => {
  const { institution, accounts = [] } = metadata;
  const [account] = accounts;
  return {
    end: 'chosen',
    account: {
      institutionID: institution?.id,
      institutionName: institution?.name,
      id: account?.id,
      mask: account?.mask,
      name: account?.name,
      type: account?.type,
      subtype: account && String(account.subtype),
      verificationStatus: account?.verificationStatus,
      publicToken,
    },
  };
};

const readExit = ({ error, metadata }: LinkExit): BankLinkResult => {
  if (!error?.errorMessage) return { end: 'left' };
  const { requestId: requestID, linkSessionId: sessionID } = metadata;
  return { end: 'failed', problem: { message: error.errorMessage, requestID, sessionID } };
};

const open: OpenBankLink = (token) =>
  new Promise((resolve) => {
    createPlaidLinkSession({
      token,
      onSuccess: (success) => resolve(readSuccess(success)),
      onExit: (exit) => resolve(readExit(exit)),
      // The SDK calls it without asking whether it is there.
      onEvent: () => undefined,
    })
      .then((session) => session.open())
      .catch((error: unknown) => {
        const message = error instanceof Error ? error.message : String(error);
        resolve({ end: 'failed', problem: { message } });
      });
  });

export const openBankLink: OpenBankLink = (token) => ownerOnly<BankLinkResult>({ end: 'left' }, () => open(token));
