import type { Box } from '../../../components/buttons/gradientButton';

const gap = 8;
/** Titles and tabs stand above this part of the window. */
const highest = 0.25;

/** How far a message has to rise until no button lies under it; where they fill the page, it stays. The lowest go first. */
export function clearOf(message: Box, buttons: readonly Box[]): number {
  let { top, bottom } = message;
  for (const button of buttons) {
    if (button.top >= bottom + gap || button.bottom <= top) continue;
    const rise = bottom + gap - button.top;
    top -= rise;
    bottom -= rise;
  }
  return top > message.bottom * highest ? message.bottom - bottom : 0;
}
