/** Spans of time in milliseconds. */
export const second = 1000;
export const minute = 60 * second;
export const hour = 60 * minute;
export const day = 24 * hour;

/** The moment at which the day began, as the platform counts days. */
export const startOfDay = (time: number) => time - (time % day);

/** A moment as it is sent. */
export const iso = (time: number) => new Date(time).toISOString();
/** Its day alone, which is the same one everywhere. */
export const isoDay = (time: number) => iso(time).slice(0, 10);
