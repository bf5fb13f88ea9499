/**
 * Routes of screens that are still to be written: each shows a page that says so, and takes any params. The line in an
 * area's `routes.ts` takes the place of the one here, which can then go.
 */
export const comingRoutes = [] as const;
