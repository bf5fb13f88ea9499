const groups = '[role="radiogroup"], [role="tablist"]';
const choices = '[role="radio"], [role="tab"]';

const choicesOf = (group: Element) =>
  [...group.querySelectorAll<HTMLElement>(choices)].filter(
    (one) => one.closest(groups) === group && one.ariaDisabled !== 'true' && one.getClientRects().length > 0,
  );
const isChosen = (one: HTMLElement) => one.ariaChecked === 'true' || one.ariaSelected === 'true';

/** The Tab key stops at each group once: where somebody is in it, or at what is chosen. */
function stopOnce(isBackwards: boolean) {
  for (const group of document.querySelectorAll(groups)) {
    const all = choicesOf(group);
    const stop =
      all.find((one) => one === document.activeElement) ?? all.find(isChosen) ?? (isBackwards ? all.at(-1) : all[0]);
    for (const one of all) one.tabIndex = one === stop ? 0 : -1;
  }
}

/** Where a key leads from one of so many choices. */
function goal(key: string, isTab: boolean, at: number, count: number): number | undefined {
  if (key === 'Home') return 0;
  if (key === 'End') return count - 1;
  if (key === 'ArrowRight' || (key === 'ArrowDown' && !isTab)) return (at + 1) % count;
  if (key === 'ArrowLeft' || (key === 'ArrowUp' && !isTab)) return (at - 1 + count) % count;
  return undefined;
}

/**
 * In a browser the arrow keys choose among radio buttons and tabs, as everywhere on the system. In a list that a choice
 * closes (`closesByChoice`) they only lead to it.
 */
window.addEventListener(
  'keydown',
  (event) => {
    const { key, target } = event;
    if (event.altKey || event.ctrlKey || event.metaKey) return;
    if (key === 'Tab') return stopOnce(event.shiftKey);
    if (!(target instanceof HTMLElement) || !target.matches(choices)) return;
    const group = target.closest<HTMLElement>(groups);
    const all = group ? choicesOf(group) : [];
    const next = all[goal(key, target.matches('[role="tab"]'), all.indexOf(target), all.length) ?? -1];
    if (!next) return;
    event.preventDefault();
    if (next === target) return;
    next.focus();
    if (!group?.dataset.closes) next.click();
  },
  true,
);

export {};
