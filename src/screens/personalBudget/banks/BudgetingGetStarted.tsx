import { useState } from 'react';
import { BudgetingLinkedBank } from './BudgetingLinkedBank';
import { BudgetingTips, TakeAdvanceBudget } from './Tips';

/** Leads whoever keeps a budget for the first time to their own. */
export function BudgetingGetStarted() {
  const [step, setStep] = useState(0);
  if (step === 0) return <BudgetingTips onNext={() => setStep(1)} />;
  if (step === 1) return <TakeAdvanceBudget onNext={() => setStep(2)} />;
  return <BudgetingLinkedBank />;
}
