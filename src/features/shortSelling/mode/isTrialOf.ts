/** Whether a route asks for demo money: links write it as a text, switches as their position. */
export const isTrialOf = (param: unknown): boolean =>
  Boolean(param) && param !== 'false' && param !== '0' && param !== 'undefined';
