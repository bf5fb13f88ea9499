import type { AccreditationRegistration } from '../../../api';
import type { AccreditationOption } from '../records';

export interface FormParams {
  /** How the accreditation is going to be proved. */
  item: AccreditationOption;
  /** The latest registration: its answers are filled in. */
  accreditation?: AccreditationRegistration;
}
