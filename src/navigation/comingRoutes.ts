/**
 * Routes of screens that are still to be written: each shows a page that says so, and takes any params. The line in an
 * area's `routes.ts` takes the place of the one here, which can then go.
 */
export const comingRoutes = [
  'GIFT_BOX',
  'GIFT_BOX_HISTORY',
  'GIFT_BOX_MISSION',
  'GIFT_BOX_END',
  'GIFT_BOX_TERM_FAQ',
  'GIFT_BOX_LENDING',
] as const;
