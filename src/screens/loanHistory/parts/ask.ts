import { askAboveSheet, askYes } from '../../../components';

/** Asks above an open sheet. */
export const askSystem = (des: string): Promise<boolean> => askAboveSheet({ des, isGrave: true });

/** The same above a screen. */
export const askApp = (des: string): Promise<boolean> => askYes({ des, cancelable: false });
