import type { OfferedPromotion } from '../../api';
import type { FormName } from '../../store';
import { INVEST_FORM } from '../../tables';
import type { Term } from './terms';

interface InvestValues {
  amount: string;
  termRate?: Term;
  /** Nobody chooses it: it comes with the terms. */
  promotion?: OfferedPromotion;
}

export const form: FormName<InvestValues> = INVEST_FORM;
