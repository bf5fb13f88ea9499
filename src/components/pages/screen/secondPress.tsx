import type { ReactNode } from 'react';
import { rooms } from './rooms';

/** Time and distance between two presses that are one to whoever pressed. */
const soon = 400;
const near = 24;

const controls = 'a, button, input, [role], [tabindex]';
const pressable = 'a, button, input, [tabindex]';

/** Where the first press was, and what else could be pressed there. */
let first: Element | null = null;
let known = new WeakSet<Element>();

const nowhere = { at: Number.NEGATIVE_INFINITY, x: -1, y: -1 };
let press = nowhere;
let key = { at: Number.NEGATIVE_INFINITY, name: '' };

/** What lies where the last press was, since when, and what was to be read on it. */
let there: { control?: Element; since: number; words?: string | null } = { since: Number.NEGATIVE_INFINITY };
let isNew = false;
let deaf: HTMLElement | undefined;
let changedAt = Number.NEGATIVE_INFINITY;
let isWatching = false;

function controlAt(place: Element | null) {
  const control = place?.closest<HTMLElement>(pressable);
  return control?.matches(rooms) ? undefined : (control ?? undefined);
}

/**
 * Whoever grew impatient presses on, and hasn't seen yet what has come to that place meanwhile, such as a question or the
 * button of a screen that was still loading. It takes no press at first.
 */
function look() {
  deaf?.style.removeProperty('pointer-events');
  const control = controlAt(document.elementFromPoint(press.x, press.y));
  if (control && control !== there.control) there = { control, since: changedAt };
  isNew = performance.now() - there.since < soon;
  deaf = isNew ? control : undefined;
  if (deaf) deaf.style.pointerEvents = 'none';
}

function watch() {
  look();
  isWatching = isNew || performance.now() - changedAt < soon;
  if (isWatching) requestAnimationFrame(watch);
}

/** So has a screen that was only covered. */
export function screenCame() {
  changedAt = performance.now();
  if (!isWatching) requestAnimationFrame(watch);
  isWatching = true;
}
new MutationObserver(screenCame).observe(document, { childList: true, subtree: true });

function stop(event: Event) {
  event.preventDefault();
  event.stopImmediatePropagation();
}

/** Another key in between, such as Tab, leads on. */
function isSecondKey({ repeat, timeStamp: at, key: name }: KeyboardEvent) {
  const before = key;
  key = { at, name };
  return repeat || (name === before.name && at - before.at < soon);
}

/**
 * Whoever presses twice means the button that they see. What it opens may have the next one at the same place, such as
 * the one that confirms an order: so the second press reaches nothing that wasn't there at the first one.
 */
function follow(event: Event, isSecond: boolean) {
  const pressed = event.target instanceof Element ? event.target : null;
  const room = pressed?.closest(rooms) ?? null;
  if (!isSecond) {
    first = room;
    known = new WeakSet((room ?? document).querySelectorAll(controls));
    return;
  }
  const control = pressed?.closest(controls);
  if (room !== first || (control && control !== room && !known.has(control))) stop(event);
}

function onClick(event: PointerEvent) {
  const { detail, pointerType, timeStamp: at, clientX: x, clientY: y, target } = event;
  // A keyboard's or a screen reader's.
  if (detail === 0) return;
  // The page may have changed since it was last drawn.
  look();
  const isNear = Math.hypot(x - press.x, y - press.y) < near;
  // Browsers count the presses of a mouse, not those of a finger.
  const isSecond = detail > 1 || (pointerType !== 'mouse' && isNear && at - press.at < soon);
  press = { at, x, y };
  if (isNear && isNew) return stop(event);
  const control = target instanceof Element ? controlAt(target) : undefined;
  const words = control?.ariaLabel ?? control?.textContent;
  // Some double-click everything: a switch between practice and money would never hold.
  if (isSecond && control === there.control && words !== there.words) return stop(event);
  there = { control, since: Number.NEGATIVE_INFINITY, words };
  follow(event, isSecond);
}

// Held down, it would select what is to be read there.
window.addEventListener('mousedown', (event) => event.detail > 1 && follow(event, true), true);
window.addEventListener('click', onClick, true);
// Whoever scrolls has seen what comes to that place.
const forget = () => {
  press = nowhere;
};
window.addEventListener('wheel', forget, { capture: true, passive: true });
window.addEventListener('touchmove', forget, { capture: true, passive: true });
window.addEventListener(
  'keydown',
  (event) => {
    const isSecond = isSecondKey(event);
    if (event.key === 'Enter' || event.key === ' ') follow(event, isSecond);
  },
  true,
);

/** What comes in, a screen or a layer. A browser tells second presses by themselves. */
export const Newcomer = ({ children }: { children: ReactNode }) => children;
