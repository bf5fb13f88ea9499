/*
 * Checks by how much a message rises above given buttons.
 */
import { clearOf } from './clearOf';

const message = { top: 700, bottom: 740 };

// With two buttons the first lifts the message by 740 + 8 - 720 = 28, the second by 712 + 8 - 665
// = 55, together 83.
test.each([
  ['a page without buttons', [], 0],
  ['a button in the footer, below it', [{ top: 760, bottom: 805 }], 0],
  ['a button under it', [{ top: 690, bottom: 735 }], 58],
  [
    'two buttons, one above the other',
    [
      { top: 720, bottom: 765 },
      { top: 665, bottom: 710 },
    ],
    83,
  ],
  ['a button far above it', [{ top: 300, bottom: 345 }], 0],
  ['a page full of buttons', Array.from({ length: 14 }, (_, at) => ({ top: 700 - 50 * at, bottom: 745 - 50 * at })), 0],
])('a message leaves the buttons free: %s', (_case, buttons, rise) => {
  expect(clearOf(message, buttons)).toBe(rise);
});
