/*
 * Asks the server about a recall and leads its answer to one of three ends: the caller's callback,
 * an alert with the reason, or a toast. A busy flag keeps a second press from asking again. An
 * answer or a failure that comes after the sheet has let go of the match is dropped.
 */
import {
  BLOCK_RECALL_ERROR,
  BorrowServices,
  type CollateralLoanMatched,
  errorRecordOf,
  type MatchedLoanRecallInfo,
  useBusy,
} from '../../../api';
import { t, tText } from '../../../i18n';
import { showSystemAlert } from '../../../platform/alert';
import { setToast } from '../../../store';
import { Utils } from '../../../utils';
import { useIsShown } from './useIsShown';

const tell = (message: string) =>
  showSystemAlert({ title: '', message, buttons: [{ text: t('common.button.ok'), style: 'cancel' }] });

/** Asks whether a match has more security than it needs. If it has none to spare, the customer is told why. */
export function useRecall(match: CollateralLoanMatched, onAllowed: (info: MatchedLoanRecallInfo) => void) {
  const { busy, begin, setBusy } = useBusy();
  const isShown = useIsShown();
  const ask = async () => {
    // Stands outside the try, so a press that is turned away can't clear the busy flag of the one
    // under way.
    if (!begin()) return;
    try {
      const info = await BorrowServices.getRecall(match.ID);
      if (!isShown()) return;
      if (info.CanRecall === true) onAllowed(info);
      else {
        const rates = {
          requiredCollateralValue: info.RequireCollateralRate,
          currentCollateralValue: info.CurrentCollateralRate,
        };
        await tell(t('account_history_detail.loan.recall_excess_matched_loan_warning', rates));
      }
    } catch (failure) {
      if (!isShown()) return;
      const error = errorRecordOf(failure);
      if (Utils.getErrorResponseCode(error) === BLOCK_RECALL_ERROR) {
        await tell(t('recall_excess.block_recall', { crypto: match.Crypto?.Symbol ?? '' }));
      } else setToast({ message: tText(Utils.getErrorRequestMessage(error)) });
    } finally {
      // Runs after the early returns too. Alerts are awaited above, so the button stays busy until
      // they resolve.
      setBusy(false);
    }
  };
  return { loading: busy, ask: () => void ask() };
}
