/**
 * Types every module under this path as one default string.
 */
declare module 'country-flag-icons/string/3x2/*' {
  const flag: string;
  export default flag;
}
