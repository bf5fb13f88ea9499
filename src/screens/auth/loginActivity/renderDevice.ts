/** What somebody signed in with, from the text that it calls itself. A browser on a phone is a browser. */
export function renderDevice(source: string): string {
  if (/Chrome|Edge|WebKit|Mozilla/.test(source)) return 'Web';
  if (/iPhone|iPad|iPod/.test(source)) return `iOS (${source})`;
  if (/Android|sdk/.test(source)) return `Android (${source})`;
  return `Unknown (${source})`;
}
