import { maxNumberTicket } from '../../../features';

/** The first six numbers of a ticket go as far as this, the bonus ball as far as that. */
export const maxPadNumber = 70;
export const maxPadNumberBrenmoor = 60;
const regular = maxNumberTicket - 1;

export const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Whether the pad offers a number to a ticket with these ones. */
export const isOffered = (numbers: readonly string[], number: string): boolean =>
  numbers.length < regular ? !numbers.includes(number) : Number(number) <= maxPadNumberBrenmoor;

export interface Picking {
  /** The numbers of each ticket, in the order in which they were pressed. */
  tickets: readonly (readonly string[])[];
  active: number;
}

const isFull = (numbers: readonly string[]) => numbers.length >= maxNumberTicket;

/** What a press on the pad makes of it. A full ticket hands the number on to the next one. */
export function press({ tickets, active }: Picking, number: string): Picking {
  const isOver = isFull(tickets[active] ?? []);
  const target = isOver ? active + 1 : active;
  const numbers = tickets[target];
  if (!numbers || (!isOver && !isOffered(numbers, number))) return { tickets, active };
  if (isFull(numbers) || !isOffered(numbers, number)) return { tickets, active: target };
  return { tickets: tickets.map((one, index) => (index === target ? [...one, number] : one)), active: target };
}

export const isComplete = ({ tickets }: Picking) => tickets.every(isFull);
