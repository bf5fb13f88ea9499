const smallest = 0.5;
/** A text that is wider than its place by a hair already ends in dots: what is made smaller leaves that hair free. */
const hair = 0.997;

/** A ref for a text of one line that becomes smaller before it is cut: no browser does that by itself. */
export function fit(text: unknown) {
  if (!(text instanceof HTMLElement)) return undefined;
  const own = text.style.fontSize;
  const words = document.createRange();
  words.selectNodeContents(text);
  /** The part of the words that there is room for. */
  const part = () => text.getBoundingClientRect().width / (words.getBoundingClientRect().width || 1);

  const shrink = () => {
    text.style.fontSize = own;
    // Before it has its place there is nothing to fit.
    if (!text.clientWidth) return;
    const whole = Number.parseFloat(getComputedStyle(text).fontSize);
    // Its place can become narrower together with the text: one step is not always enough.
    for (let size = whole; part() < 0.9997 && size > whole * smallest; ) {
      size = Math.max(Math.min(size * part() * hair, size - 0.2), whole * smallest);
      text.style.fontSize = `${size}px`;
    }
  };
  const sizes = new ResizeObserver(shrink);
  const changes = new MutationObserver(shrink);
  // One that has become small does not grow by itself when its surroundings do.
  for (const one of [text, text.parentElement]) if (one) sizes.observe(one);
  changes.observe(text, { characterData: true, childList: true, subtree: true });
  return () => {
    sizes.disconnect();
    changes.disconnect();
  };
}
