import { useEffect, useEffectEvent, useInsertionEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { onBack } from '../backButton';
import type { WindowLayerProps } from './types';

export type { WindowLayerProps } from './types';

const focusable = 'a[href], button, input, textarea, select, iframe, [tabindex]:not([tabindex="-1"])';
const reachable = (layer: HTMLElement) =>
  [...layer.querySelectorAll<HTMLElement>(focusable)].filter(
    (one) => one.getClientRects().length > 0 && one.getAttribute('aria-disabled') !== 'true',
  );

/** The open layers, the one on top last: only that one hears the keyboard. */
const open: HTMLElement[] = [];

/** Keeps the keyboard inside the layer while it is on top, and gives the focus back at the end. */
function useKeyboardInside(layer: HTMLElement | null, close: () => void) {
  const requestClose = useEffectEvent(close);
  // Once the layer is there, a field with autoFocus inside has taken the focus.
  const [before] = useState(() => document.activeElement);
  useEffect(() => {
    if (!layer) return;
    open.push(layer);
    if (!layer.contains(document.activeElement)) layer.focus({ preventScroll: true });

    const onKeyDown = (event: KeyboardEvent) => {
      if (open.at(-1) !== layer) return;
      if (event.key === 'Escape' && !event.isComposing) {
        event.preventDefault();
        event.stopPropagation();
        requestClose();
      }
      if (event.key !== 'Tab') return;
      const all = reachable(layer);
      const edge = event.shiftKey ? all[0] : all.at(-1);
      const at = document.activeElement;
      if (edge && layer.contains(at) && at !== edge && at !== layer) return;
      event.preventDefault();
      (event.shiftKey ? all.at(-1) : all[0])?.focus();
    };
    document.addEventListener('keydown', onKeyDown, true);
    const forgetBack = onBack(() => {
      requestClose();
      return true;
    });
    return () => {
      document.removeEventListener('keydown', onKeyDown, true);
      forgetBack();
      open.splice(open.indexOf(layer), 1);
      if (before instanceof HTMLElement && before.isConnected) before.focus({ preventScroll: true });
    };
  }, [layer, before]);
}

/** Covers the whole application, above all screens and all layers that were opened before it. */
export function WindowLayer({ label, titleId, onRequestClose, passive = false, children }: WindowLayerProps) {
  const [host] = useState(() => document.createElement('div'));
  const [layer, setLayer] = useState<HTMLElement | null>(null);
  useKeyboardInside(passive ? null : layer, () => onRequestClose?.());
  // Before anything inside asks for the focus.
  useInsertionEffect(() => {
    document.body.append(host);
    return () => host.remove();
  }, [host]);

  return createPortal(
    <div
      ref={setLayer}
      {...(!passive && {
        role: 'dialog',
        'aria-modal': true,
        'aria-label': label,
        'aria-labelledby': label ? undefined : titleId,
      })}
      tabIndex={-1}
      style={{
        position: 'fixed',
        inset: 0,
        maxWidth: 'var(--stage)',
        margin: '0 auto',
        zIndex: 9999,
        display: 'flex',
        flexDirection: 'column',
        outline: 'none',
        pointerEvents: passive ? 'none' : 'auto',
      }}
    >
      {children}
    </div>,
    host,
  );
}
