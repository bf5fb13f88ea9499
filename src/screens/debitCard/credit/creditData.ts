import { AuthServices, askShared, DebitCardServices, reload, useShared } from '../../../api';

/** All that the load asks for. */
const addresses = [
  'spending-api/credit/credits/summary/',
  'spending-api/credit/credits/?source=debit_fund&pay_status=unpaid',
  'spending-api/credit/available-credit/',
  'api/auth/profile-interest',
  'spending-api/debit/available-balance/',
].join(' ');

async function load() {
  const [summary, unpaid] = await Promise.all([
    DebitCardServices.getCreditSummary(),
    DebitCardServices.countUnpaidCredits(),
    AuthServices.getAvailableCredit(),
    AuthServices.getProfileInterest(),
    DebitCardServices.getAvailableBalance(),
  ]);
  // A single one is paid from its own row.
  return { summary, canPayAll: unpaid > 1 };
}

/** What is owed in all, with the records that a payment looks at. */
export const useCreditData = () => useShared(addresses, load);
export const askCreditData = () => askShared(addresses, load);

/** After a payment, whatever became of it: the lists and totals, and the balance wherever it is shown. */
export const refreshCredit = () => reload();
