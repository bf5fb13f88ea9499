/** A name that every system can write: a "/" would lead into a folder that isn't there. */
export const writable = (name: string) =>
  name
    .replace(/[\\/:*?"<>|\p{Cc}]+/gu, '-')
    .replace(/^\.+/, '')
    .trim();
