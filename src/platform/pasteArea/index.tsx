import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { PasteAreaProps } from './types';

export type * from './types';

/** Notices files that are pasted into the text field inside. */
export function PasteArea({ onPaste, children }: PasteAreaProps) {
  const area = useRef<View>(null);
  const tell = useEffectEvent(onPaste);
  useEffect(() => {
    const element = area.current as unknown as HTMLElement | null;
    const listen = (event: ClipboardEvent) => {
      const files = [...(event.clipboardData?.files ?? [])];
      if (!files.length) return;
      event.preventDefault();
      tell({
        files: files.map((file) => ({
          name: file.name,
          size: file.size,
          type: file.type,
          uri: URL.createObjectURL(file),
          file,
        })),
      });
    };
    element?.addEventListener('paste', listen);
    return () => element?.removeEventListener('paste', listen);
  }, []);
  return <View ref={area}>{children}</View>;
}
