/** Gives whoever is told by their name alone a colour of their own among the initials, in place of an ID. */
export const faceOf = (name = ''): number =>
  [...name.toLowerCase()].reduce((sum, letter) => sum + (letter.codePointAt(0) ?? 0), 0);
