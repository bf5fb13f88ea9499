/** Whether somebody points with a mouse, which can't push a page aside as a finger does. */
export const hasMouse = (): boolean =>
  typeof matchMedia === 'function' && matchMedia('(hover: hover) and (pointer: fine)').matches;
