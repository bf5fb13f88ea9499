/*
 * Ties the accreditation screen names to their modules, each behind an import function, so a
 * module is loaded when that function is called.
 */
import { late, unfilmed } from '../../components/pages/screen';

export const routes = unfilmed({
  ACCREDITATION: late(() => import('./choose/Accreditation'), 'Accreditation'),
  ACCREDITATION_INCOME: late(() => import('./forms/AccreditationIncome'), 'AccreditationIncome'),
  ACCREDITATION_ASSETS: late(() => import('./forms/AccreditationAssets'), 'AccreditationAssets'),
  ACCREDITATION_COMPLETE: late(() => import('./review/AccreditationComplete'), 'AccreditationComplete'),
});
