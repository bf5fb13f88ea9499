/** An address as browsers read it: they forgive more than it seems, and everybody else has to see the same host. */
function read(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/**
 * The page of the web that somebody's address leads to. Nothing else comes from other people: no link into the
 * application, no call and no message.
 */
export function webAddress(address = ''): string | undefined {
  // In front of a port stands a host, which has a dot.
  const found = read(/^\s*[a-z][a-z\d+-]*:/i.test(address) ? address : `https://${address}`);
  return found && /^https?:$/.test(found.protocol) ? found.href : undefined;
}

/** What looks like the name of a host: all that follows a protocol, and elsewhere what has a dot in it. */
const named = /https?:[\\/]*([^\s\\/?#@:]+)|((?:[\p{L}\p{N}-]{1,63}\.){1,9}\p{L}[\p{L}\p{N}-]{1,62})/iu;
/** Among letters that are read from the right, the end of an address can stand where its host belongs. */
const fromTheRight = /[\u0590-\u08FF\u200F\uFB1D-\uFDFF\uFE70-\uFEFC]/;
const bare = (host: string) =>
  host
    .toLowerCase()
    .replace(/^www\./, '')
    .replace(/\.$/, '');

/** What stands behind a link whose words name another host than the one it leads to: " (thief.example)". */
export function hostNote(words: string, address: string): string {
  // Signs that nobody sees, and dots that aren't quite dots, hide a name from a program and not from its reader.
  const found = named.exec(words.normalize('NFKC').replaceAll(/\p{Cf}/gu, ''));
  // A phone leaves foreign letters in a host, some of which look like our own.
  const host = bare(read(webAddress(address) ?? '')?.hostname ?? '').replaceAll(/\P{ASCII}+/gu, encodeURIComponent);
  const isTrue = bare(found?.[1] ?? found?.[2] ?? '') === host && !fromTheRight.test(words);
  return found && host && !isTrue ? ` (${host})` : '';
}
