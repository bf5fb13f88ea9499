export { BallRow } from './BallRow';
export { type BallColors, ItemNumber } from './ItemNumber';
export { convertStringToArray, findTicketWin, generatePickedNumber, maxNumberTicket, patternMatched } from './numbers';
export { useBallSize } from './useBallSize';
