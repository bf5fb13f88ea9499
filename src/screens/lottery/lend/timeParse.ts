/** What stands between the first and the last "re" of a text is important; the marks themselves are not shown. */
export function timeParse(text: string): { before: string; important: string; after: string } {
  const [, before = text, important = '', after = ''] = /^([\s\S]*?)re([\s\S]*)re([\s\S]*)$/.exec(text) ?? [];
  return { before, important: important.replace(/re/gi, ''), after };
}
