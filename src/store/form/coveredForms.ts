import { createContext, useLayoutEffect, useState } from 'react';

/** Takes the goodbyes of forms that are only out of sight. */
class CoveredForms {
  private readonly goodbyes: (() => void)[] = [];
  private isCovered = () => false;

  follow(isCovered: () => boolean) {
    this.isCovered = isCovered;
  }

  leave(sayGoodbye: () => void) {
    if (this.isCovered()) this.goodbyes.push(sayGoodbye);
    else sayGoodbye();
  }

  settle() {
    for (const sayGoodbye of this.goodbyes.splice(0)) sayGoodbye();
  }
}

export const CoveredFormsContext = createContext<CoveredForms | undefined>(undefined);

/**
 * For a layer whose content isn't drawn while the lock or another screen lies over it: what somebody has typed there is
 * still there afterwards, and goes with the layer. `isCovered` answers for the very moment in which it is asked.
 */
export function useCoveredForms(isWaiting: boolean, isCovered: () => boolean): CoveredForms {
  const [forms] = useState(() => new CoveredForms());
  useLayoutEffect(() => {
    forms.follow(isCovered);
    // By now the forms that are seen again have joined anew.
    if (!isWaiting) forms.settle();
  });
  useLayoutEffect(
    () => () => {
      forms.follow(() => false);
      forms.settle();
    },
    [forms],
  );
  return forms;
}
