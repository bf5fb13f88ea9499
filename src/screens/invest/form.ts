import type { FormName } from '../../store';
import { INVEST_FORM } from '../../tables';
import type { Term } from './terms';

interface InvestValues {
  amount: string;
  termRate?: Term;
}

export const form: FormName<InvestValues> = INVEST_FORM;
