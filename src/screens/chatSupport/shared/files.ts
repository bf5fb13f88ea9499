/** The last part of an address: a picked file in a browser says its name behind "#". */
export function fileNameOf(address: string): string {
  const [path = '', mark] = address.split('#');
  const name = path.startsWith('blob:') && mark ? mark : (path.split('?')[0]?.split('/').at(-1) ?? '');
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

export const isPicture = (address: string): boolean => /\.(jpe?g|png|gif)$/i.test(fileNameOf(address));

/** The address of a picture that is still in the browser, without the name that it carries. */
export const sourceOf = (address: string): string =>
  address.startsWith('blob:') ? (address.split('#')[0] ?? '') : address;
