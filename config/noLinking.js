// The container asks in the middle of a drawing: a promise would answer after it.
// biome-ignore lint/suspicious/noThenProperty: it takes nothing else
const nothing = { then: (go) => Promise.resolve(go?.()), catch: () => nothing };
const getInitialState = () => nothing;

/**
 * Stands in for what lets the navigation follow links by itself, and reads them for that. Ours decides about each link:
 * see AppNavigation.tsx.
 */
export function useLinking(_container, { enabled }) {
  if (enabled) throw new Error('The navigation follows no links: see config/noLinking.js.');
  return { getInitialState };
}
