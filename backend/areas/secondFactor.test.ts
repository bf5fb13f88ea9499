/*
 * Drives needCode, sendCode and isSentCode in one world whose clock is stopped and moved by hand,
 * so expiry is exact to the millisecond. The steps build on each other: wrong tries and sent
 * messages of earlier ones still count later. A sent code is read from the end of the last log
 * line.
 */
import { Refusal } from '../api.ts';
import { minute } from '../time.ts';
import { World } from '../world.ts';
import { codeAt } from './authenticator.ts';
import { addCustomers } from './customers.ts';
import { authenticatorsOf, isSentCode, needCode, sendCode } from './secondFactor.ts';

test('codes count once, and not for long', () => {
  const world = new World();
  const log: string[] = [];
  world.log = (line) => log.push(line);
  world.clock.stop(1_800_000_000_000);
  addCustomers(world);
  const customer = world.customerByEmail('safe@example.com')!;
  const code = codeAt(authenticatorsOf(world).get(customer.ID)!, world.clock.now());
  const isTaken = (given: string) => {
    try {
      needCode(world, customer, given);
      return true;
    } catch (refusal) {
      expect(refusal).toBeInstanceOf(Refusal);
      return false;
    }
  };
  expect([isTaken('12345'), isTaken(code), isTaken(code)]).toEqual([false, true, false]);

  // Who tries one after the other is stopped before a right one comes, for a while.
  for (let guess = 100_000; guess < 100_010; guess += 1) isTaken(String(guess));
  // The two refused tries above count too, so the list is full after eight of these. A minute
  // later it still blocks the code shown now; at eleven minutes the ten-minute pause has emptied
  // it.
  world.clock.move(minute);
  const now = () => codeAt(authenticatorsOf(world).get(customer.ID)!, world.clock.now());
  expect(isTaken(now())).toBe(false);
  world.clock.move(10 * minute);
  expect(isTaken(now())).toBe(true);

  const phone = '+12025550123';
  const sent = () => [sendCode(world, phone), log.at(-1)!.slice(-6)] as const;
  const [token, message] = sent();
  expect(isSentCode(world, '+12025550199', token, message)).toBe(false);
  expect(isSentCode(world, phone, 'another', message)).toBe(false);
  expect([1, 2].map(() => isSentCode(world, phone, token, message))).toEqual([true, false]);
  const [guessed, guessedMessage] = sent();
  for (let guess = 0; guess < 10; guess += 1) isSentCode(world, phone, guessed, 'wrong');
  expect(isSentCode(world, phone, guessed, guessedMessage)).toBe(false);
  const [late, lateMessage] = sent();
  world.clock.move(5 * minute);
  expect(isSentCode(world, phone, late, lateMessage)).toBe(false);
  // Three messages went out above within the hour, so seven more make ten and the next is refused.
  for (let more = 0; more < 7; more += 1) sent();
  expect(sent).toThrow(Refusal);
});
