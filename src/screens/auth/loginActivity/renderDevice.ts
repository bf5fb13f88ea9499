/** By these names, too, the application tells where it runs: see `src/platform/device`. */
const browsers = /Chrome|Edg|WebKit|Mozilla|Firefox|Safari|Browser|OPR/;

/** What somebody signed in with, from the text that it calls itself. A browser on a phone is a browser. */
export function renderDevice(source: string): string {
  if (browsers.test(source)) return 'Web';
  if (/iPhone|iPad|iPod/.test(source)) return `iOS (${source})`;
  if (/Android|sdk/i.test(source)) return `Android (${source})`;
  return `Unknown (${source})`;
}
