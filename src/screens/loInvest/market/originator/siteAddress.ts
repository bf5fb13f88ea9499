/** An address that a browser may open; nothing for a script, a file or no address at all. */
export function siteAddress(given: string): string | undefined {
  const address = given.trim();
  const full = /^[a-z][a-z\d+.-]*:(?!\d)/i.test(address) ? address : address && `https://${address}`;
  return /^https?:\/\/[^\s/]/i.test(full) ? full : undefined;
}
