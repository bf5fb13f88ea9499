const smallest = 0.5;
/** A text that is wider than its place by a hair already ends in dots: what is made smaller leaves that hair free. */
const hair = 0.997;

interface Fitted {
  /** The size in which it was drawn, as its own style has it. */
  own: string;
  /** What it was last fitted to. */
  room: number;
  length: number;
}
/** Nobody tells of a text that has gone: a browser's views drop what a ref gives back. So nothing here may hold one. */
const texts = new WeakMap<Element, Fitted>();

/** The part of the words that there is room for. */
function part(text: HTMLElement) {
  const words = document.createRange();
  words.selectNodeContents(text);
  return text.getBoundingClientRect().width / (words.getBoundingClientRect().width || 1);
}
const enough = 0.9997;

/**
 * Makes them smaller until they fit. After each change of a size the whole page is laid out anew as soon as somebody
 * looks: so all of them are looked at first, and changed then.
 */
function shrink(all: HTMLElement[]) {
  const fitted = all.map((text) => {
    const whole = Number.parseFloat(getComputedStyle(text).fontSize);
    return { text, size: whole, least: whole * smallest };
  });
  // Places can become narrower together with the texts in them: all fit only when they do so at the same time.
  for (let isDone = false; !isDone; ) {
    const shares = fitted.map(({ text }) => part(text));
    isDone = true;
    for (const [at, one] of fitted.entries()) {
      const share = shares[at] ?? 1;
      if (share > enough || one.size <= one.least) continue;
      one.size = Math.max(Math.min(one.size * share * hair, one.size - 0.2), one.least);
      one.text.style.fontSize = `${one.size}px`;
      isDone = false;
    }
  }
}

/** Only looks, for as long as the texts stay in their places. */
function look(all: HTMLElement[]) {
  const changed = all.flatMap((text) => {
    const known = texts.get(text);
    // Before it has its place there is nothing to fit.
    if (!known || !text.clientWidth) return [];
    const room = text.parentElement?.clientWidth ?? 0;
    const length = text.textContent?.length ?? 0;
    const isWhole = text.style.fontSize === known.own;
    if ((isWhole || (known.room === room && known.length === length)) && part(text) > enough) return [];
    return { text, known, room, length };
  });
  // One that has become small does not grow by itself when there is more room.
  for (const { text, known } of changed) text.style.fontSize = known.own;
  shrink(changed.map(({ text }) => text));
  for (const { known, room, length } of changed) Object.assign(known, { room, length });
}

/** It tells of all that changed at once, after the page was laid out and before anybody sees it. */
const watch = () =>
  new ResizeObserver((changes) => {
    const changed = new Set(changes.flatMap(({ target }) => [target, ...target.children]));
    look([...changed].filter((one) => texts.has(one)) as HTMLElement[]);
  });
let sizes: ResizeObserver | undefined;

/** A ref for a text of one line that becomes smaller before it is cut: no browser does that by itself. */
export function fit(text: unknown) {
  if (!(text instanceof HTMLElement)) return;
  sizes ??= watch();
  const observer = sizes;
  texts.set(text, { own: text.style.fontSize, room: 0, length: 0 });
  for (const one of [text, text.parentElement]) if (one) observer.observe(one);
  const words = new MutationObserver(() => {
    // Whatever has just been added is told of, whether its size has changed or not.
    observer.unobserve(text);
    observer.observe(text);
  });
  words.observe(text, { characterData: true, childList: true, subtree: true });
}
