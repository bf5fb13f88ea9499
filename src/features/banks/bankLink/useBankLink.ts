import { AuthServices, BankServices, useBusy, useLoad } from '../../../api';
import { navigate } from '../../../navigation/navigationRef';
import { type ChosenAccount, type LinkProblem, openBankLink } from '../../../platform/bankLink';
import { setAlert } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';

interface BankLinkOptions {
  /** The bank whose account is to be verified; none links a new one. */
  bankID?: number | string;
  /** Nothing is prepared before it is wanted. */
  isWanted?: boolean;
  onChosen: (account: ChosenAccount) => unknown;
  /** Linking went wrong, and the platform has been told. */
  onProblem?: (problem: LinkProblem) => void;
}

/** Tells the platform first: without it there is nothing that the customer could be helped with. */
async function tellProblem(problem: LinkProblem, onProblem: BankLinkOptions['onProblem']) {
  try {
    await BankServices.reportLinkProblem(problem);
  } catch {
    return;
  }
  onProblem?.(problem);
  const link = Utils.getArticleLink('plaid-errors-and-what-to-do-about-them');
  const buttons = [
    { text: 'common.button.cancel', style: 'cancel' as const },
    { text: 'common.button.please_go', onPress: () => navigate(Route.BLOG_DETAIL, { link }) },
  ];
  setAlert('bank_info.error', 'bank_info.plaid_error', buttons, true, 'fail');
}

/** The way to the customer's bank: `open()` once it `isReady`. */
export function useBankLink({ bankID, isWanted = true, onChosen, onProblem }: BankLinkOptions) {
  const { busy, begin, setBusy } = useBusy();
  const { data: token } = useLoad(`token ${bankID} ${isWanted}`, async () =>
    isWanted ? (await AuthServices.getPlaidLinkToken(bankID))?.LinkToken : undefined,
  );

  const visit = async () => {
    if (!token || !begin()) return;
    try {
      const result = await openBankLink(token);
      if (result.end === 'chosen') await onChosen(result.account);
      if (result.end === 'failed') await tellProblem(result.problem, onProblem);
    } finally {
      setBusy(false);
    }
  };
  return { isReady: Boolean(token), isBusy: busy, open: () => void visit() };
}
