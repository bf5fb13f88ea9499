/** A ticket has six regular numbers and a bonus ball. */
export const maxNumberTicket = 7;
export const ticketPlaces = Array.from({ length: maxNumberTicket }, (_, index) => index);

/** The numbers of a ticket or a draw, two digits each; an odd last one stands alone. */
export const convertStringToArray = (text?: string | null): string[] => (text ?? '').match(/..?/g) ?? [];

/** What matched, position by position: an empty text where nothing did. */
export const patternMatched = (text?: string | null): string[] =>
  ((text ?? '').match(/../g) ?? []).map((pair) => (pair === '**' ? '' : pair));

/** The numbers drawn so far: a week has no more than seven. */
export const generatePickedNumber = (text?: string | null) => convertStringToArray(text).slice(0, maxNumberTicket);

/** Whether one of the tickets has the drawn number at its position, counted from 1. */
export const findTicketWin = (
  tickets: readonly { number?: string | null }[],
  drawn: string | number,
  position: number,
): boolean =>
  String(drawn).trim() !== '' &&
  tickets.some(({ number }) => {
    const held = generatePickedNumber(number)[position - 1];
    return held !== undefined && Number(held) === Number(drawn);
  });
