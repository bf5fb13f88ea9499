/*
 * Pins down how the texts of tickets and draws are cut into pairs, and how a drawn number is
 * compared with the one at its place.
 */
import { convertStringToArray, findTicketWin, generatePickedNumber, patternMatched } from './numbers';

const week = ['01', '02', '03', '04', '05', '06', '07'];

test.each([
  ['01020304050607', week, week],
  ['0512', ['05', '12'], ['05', '12']],
  ['051', ['05', '1'], ['05', '1']],
  ['0102030405060708', [...week, '08'], week],
  ['', [], []],
  [undefined, [], []],
])('the numbers of %s', (text, all, drawn) => {
  expect(convertStringToArray(text)).toEqual(all);
  expect(generatePickedNumber(text)).toEqual(drawn);
});

// Places without a match stay as empty texts, so positions are kept; a single "*" left at the end
// is dropped.
test.each([
  ['01**03******60', ['01', '', '03', '', '', '', '60']],
  ['01**03******60*', ['01', '', '03', '', '', '', '60']],
  [null, []],
])('what matched in %s', (text, matched) => expect(patternMatched(text)).toEqual(matched));

test.each<[drawn: string | number, position: number, wins: boolean]>([
  ['05', 5, true],
  [5, 5, true],
  ['05', 4, false],
  ['07', 7, true],
  ['08', 8, false],
  ['01', 0, false],
])('%s at position %i', (drawn, position, wins) => {
  // The first ticket is empty, so a win has to be found beyond it; without tickets nothing wins.
  const tickets = [{ number: '' }, { number: week.join('') }];
  expect([findTicketWin(tickets, drawn, position), findTicketWin([], drawn, position)]).toEqual([wins, false]);
});
