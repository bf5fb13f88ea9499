/** Outlines in a box of 100 x 100 that several pictures share. */
export const starShape =
  'M50 5c2 0 4 1 5 3l11 23l25 4c5 1 7 6 3 10l-18 18l4 25c1 5-4 8-8 6l-22-12l-22 12c-4 2-9-1-8-6l4-25l-18-18c-4-4-2-9 3-10l25-4l11-23c1-2 3-3 5-3z';
export const shieldShape =
  'M50 4c12 8 24 11 36 12a5 5 0 0 1 5 5v24c0 25-16 41-38 50a8 8 0 0 1-6 0c-22-9-38-25-38-50v-24a5 5 0 0 1 5-5c12-1 24-4 36-12z';
