const pressed = '[role="radio"], [role="tab"], [role="checkbox"], [role="combobox"]';

/** A browser presses buttons with the space bar, but no choice, tab or list: it scrolls the page instead. */
document.addEventListener('keydown', (event) => {
  const { key, target, defaultPrevented } = event;
  const isOurs = target instanceof HTMLElement && target.matches(pressed) && !(target instanceof HTMLInputElement);
  if (key !== ' ' || defaultPrevented || !isOurs) return;
  event.preventDefault();
  if (!event.repeat) target.click();
});
