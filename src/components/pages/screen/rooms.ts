/** What has keyboard and presses to itself, in a browser: the screens of each stack, and the layers above them. */
export const rooms = '[data-scene], [aria-modal="true"]';
