/** What the native projects ask for: app.json tells them the same name. */
export const name = 'DreltApp';
