import { lazy } from 'react';

/** Sheets of the development build that show every piece in its states: open `#gallery/NAME` in a browser. */
export const pages = {
  pictures: lazy(() => import('./Pictures')),
  animations: lazy(() => import('./AnimationSheet')),
  kit: lazy(() => import('./Kit')),
  emojis: lazy(() => import('./Emojis')),
  notices: lazy(() => import('./Notices')),
  banks: lazy(() => import('./Banks')),
  widgets: lazy(() => import('./Widgets')),
};
