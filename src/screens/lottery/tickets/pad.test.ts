/*
 * Exercises the pad's rules through its exported functions: what isOffered closes, where press
 * puts a number, and whether randomNumbers yields a ticket the pad would accept. Each test feeds
 * strings of numbers through press and compares the resulting Picking.
 */
import { isComplete, isOffered, maxPadNumber, type Picking, press, twoDigits } from './pad';
import { randomNumbers } from './randomNumbers';

const all = Array.from({ length: maxPadNumber }, (_, index) => twoDigits(index + 1));
const closed = (...numbers: string[]) => all.filter((number) => !isOffered(numbers, number));
/**
 * Presses the numbers from left to right, each on the state that the one before left.
 */
const enter = (picking: Picking, numbers: string) => numbers.split(' ').reduce(press, picking);

test('the pad offers what a ticket can still take', () => {
  const five = ['07', '01', '02', '03', '70'];
  expect(closed(...five)).toEqual([...five].sort());
  // Indexes from 60 on are the numbers 61 to 70, which the bonus ball can't take.
  const large = all.slice(60);
  expect(closed(...five, '04')).toEqual(large);
  expect(closed(...five, '04', '07')).toEqual(large);
});

test('tickets fill up one after the other, and a number that the next one has already only leads there', () => {
  const begun = enter({ tickets: [[], []], active: 1 }, '05 11 12 13');
  const first = enter({ ...begun, active: 0 }, '12 03 45 07 70 33 12');
  expect([first.active, isComplete(first)]).toEqual([0, false]);
  expect(first.tickets[0]?.join('')).toBe('12034507703312');

  const moved = press(first, '05');
  expect([moved.active, moved.tickets[1]]).toEqual([1, ['05', '11', '12', '13']]);
  // 61 still fits as the sixth number, and 60 is the highest bonus ball.
  const full = enter(moved, '09 61 60');
  expect(isComplete(full)).toBe(true);
  expect(press(full, '01')).toEqual(full);
  // Two quick taps are one number.
  expect(enter({ tickets: [[]], active: 0 }, '08 08').tickets).toEqual([['08']]);
});

test('numbers at random make a ticket that could have been pressed', () => {
  const seen = new Set<string>();
  for (let turn = 0; turn < 500; turn += 1) {
    const numbers = randomNumbers();
    const pressed = numbers.reduce(press, { tickets: [[]], active: 0 } as Picking);
    expect(pressed.tickets[0]).toEqual(numbers);
    for (const number of numbers) seen.add(number);
  }
  // Six of 70 in each of 500 turns make a number that never turns up practically impossible.
  expect(seen.size).toBe(maxPadNumber);
});
