/** How much of the window's lower end the keyboard covers now. */
export function keyboardHeight(): number {
  const seen = globalThis.visualViewport;
  // Who enlarges the page sees less of it, too.
  return seen ? Math.max(globalThis.innerHeight - seen.height * seen.scale, 0) : 0;
}
