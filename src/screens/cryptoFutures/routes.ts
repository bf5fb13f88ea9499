import type { BodyTable } from '../../components/pages/screen';

export const routes = {};

/** What the crypto tab shows of this area. */
export const bodies: BodyTable = {};
