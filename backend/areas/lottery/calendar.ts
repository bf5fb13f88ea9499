import { day, hour } from '../../time.ts';

export const week = 7 * day;

/** Numbers are drawn by the winter clock of the Pacific coast, all year: eight hours behind. */
const behind = 8 * hour;
const firstMonday = 4 * day + behind;
const drawHour = 21 * hour;

/** Midnight at which the week of a moment began: until then its tickets could be picked. */
export const mondayOf = (time: number) => Math.floor((time - firstMonday) / week) * week + firstMonday;

/** The first number of a week falls on Monday, the bonus ball on Sunday. */
export const drawTime = (monday: number, position: number) => monday + position * day + drawHour;
