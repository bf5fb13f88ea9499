/** The mark: a shield cut by a T, as its bar and its two halves, 100 wide and 105 high. */
export const mark = {
  bar: 'M18 4h64a12 12 0 0 1 12 12v5a5 5 0 0 1-5 5h-78a5 5 0 0 1-5-5v-5a12 12 0 0 1 12-12z',
  left: 'M11 36h29a5 5 0 0 1 5 5v56c0 4-4 6-8 4c-20-11-31-29-31-52v-8a5 5 0 0 1 5-5z',
  right: 'M89 36h-29a5 5 0 0 0-5 5v56c0 4 4 6 8 4c20-11 31-29 31-52v-8a5 5 0 0 0-5-5z',
};

/** The name beside it, as lines 15 wide in a box of 500 x 106. */
export const name =
  'M8 12h62M39 12v86M136 40v58M136 69a30 30 0 1 1-60 0a30 30 0 1 1 60 0zM166 40v58M166 66c0-16 9-26 25-26M214 40l23 58l23-58M342 86a30 30 0 1 1 4-17h-57M374 8v90M404 8v90M486 86a30 30 0 1 1 4-17h-57';
