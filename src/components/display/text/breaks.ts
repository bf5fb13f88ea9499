import { createElement, Fragment, type ReactNode } from 'react';

const address = /^[^\s@]+@[^\s@]+$/;

/** A browser breaks a long e-mail address anywhere, unless it is shown the places: after a dot, and before the “@”. */
export function withBreaks(text: string): ReactNode {
  if (!address.test(text)) return text;
  const pieces: ReactNode[] = [];
  for (const part of text.match(/@.*|[^.@]+\.*|\.+/g) ?? []) pieces.push(createElement('wbr'), part);
  return createElement(Fragment, null, ...pieces);
}
