export { BallRow } from './BallRow';
export { type BallColors, ItemNumber } from './ItemNumber';
export {
  convertStringToArray,
  findTicketWin,
  generatePickedNumber,
  maxNumberTicket,
  patternMatched,
  ticketPlaces,
} from './numbers';
export { useBallSize } from './useBallSize';
