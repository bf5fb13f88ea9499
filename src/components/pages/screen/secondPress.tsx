import type { ReactNode } from 'react';
import { rooms } from './rooms';

/** Time and distance between two presses that are one to whoever pressed. */
const soon = 400;
const near = 24;

const controls = 'a, button, input, [role], [tabindex]';

/** Where the first press was, and what else could be pressed there. */
let first: Element | null = null;
let known = new WeakSet<Element>();

let press = { at: Number.NEGATIVE_INFINITY, x: 0, y: 0 };
let key = { at: Number.NEGATIVE_INFINITY, name: '' };

/**
 * A screen has come, or come back. Whoever grew impatient meanwhile hasn't seen it yet: what now lies where they press
 * takes no press at first.
 */
export function screenCame() {
  const control = document.elementFromPoint(press.x, press.y)?.closest<HTMLElement>('a, button, [role="button"]');
  if (!control) return;
  control.style.pointerEvents = 'none';
  setTimeout(() => control.style.removeProperty('pointer-events'), soon);
}

/** Browsers count the presses of a mouse, not those of a finger. */
function isSecondClick({ detail, pointerType, timeStamp: at, clientX: x, clientY: y }: PointerEvent) {
  const before = press;
  press = { at, x, y };
  if (detail > 1) return true;
  return pointerType !== 'mouse' && at - before.at < soon && Math.hypot(x - before.x, y - before.y) < near;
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
  if (room === first && (!control || control === room || known.has(control))) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

// Held down, it would select what is to be read there.
window.addEventListener('mousedown', (event) => event.detail > 1 && follow(event, true), true);
window.addEventListener('click', (event) => event.detail > 0 && follow(event, isSecondClick(event)), true);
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
