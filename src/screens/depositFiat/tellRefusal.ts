/*
 * Tells a refusal in general words for a 403, and as a toast for the rest.
 */
import type { OrderRefusal } from '../../api';
import { setToast, tellPlainly } from '../../store';
import { Utils } from '../../utils';

/**
 * Compared with the error's code and also built into the text key, so both depend on this
 * spelling.
 */
const noReference = 'not_able_to_generate_ref_code';

/** Says why an order for dollars was refused. */
export function tellRefusal({ error, message }: OrderRefusal) {
  if (error.status === 403) {
    tellPlainly('common.error');
    return;
  }
  const isUnnumbered = Utils.getErrorResponseCode(error) === noReference;
  setToast({ message: isUnnumbered ? `deposit_fiat.${noReference}` : message });
}
