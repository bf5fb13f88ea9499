import type { FormName } from '../../store';
import { INVEST_FORM } from '../../tables';
import type { Term } from './terms';

interface InvestValues {
  amount: string;
  termRate?: Term;
  /** The last order was: its terms may have changed. */
  isRefused?: boolean;
}

export const form: FormName<InvestValues> = INVEST_FORM;
