import {
  type AccreditationDataField,
  AccreditationServices,
  type ChosenFile,
  type OrderOutcome,
  uploadOrder,
  useOrder,
  useRepeatable,
} from '../../../api';
import { resetTo } from '../../../navigation/navigationRef';
import { tellPlainly } from '../../../store';

/** Evidence is read by the verifier too, by its address alone. */
const evidence = 'public';

/** Only the platform's own no means that it knows the registration: without an answer nobody can say so. */
const isKnown = ({ error }: Extract<OrderOutcome<unknown>, { error: object }>) =>
  Math.trunc((error.status ?? 0) / 100) === 4;

/** What both forms send: one thing at a time. */
export function useRegistration() {
  const { busy, send } = useOrder();
  const { repeatable, settle } = useRepeatable();

  /** `keep` is given the address under which the file is stored. */
  const uploadAccreditationFile = (file: ChosenFile, keep: (address: string) => void) =>
    send(uploadOrder(file, evidence), (outcome) => {
      if (outcome.result === 'done' && typeof outcome.answer === 'string' && outcome.answer) keep(outcome.answer);
      else tellPlainly('common.error');
    });

  const register = (rows: AccreditationDataField[]) =>
    send(repeatable(AccreditationServices.register(rows)), (outcome) => {
      settle(outcome);
      if (outcome.result !== 'done') return tellPlainly(isKnown(outcome) ? 'accreditation.error' : 'common.error');
      resetTo([{ name: 'MAIN' }, { name: 'LO_MANUAL_INVEST' }, { name: 'ACCREDITATION_COMPLETE' }]);
    });

  return { busy, uploadAccreditationFile, register };
}
