import { AuthServices, askShared, creditSubject, DebitCardServices, reload, useShared } from '../../../api';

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
export const useCreditData = () => useShared(creditSubject, load);
export const askCreditData = () => askShared(creditSubject, load);

/** After a payment, whatever became of it: the lists and totals, and the balance wherever it is shown. */
export const refreshCredit = () => reload();
