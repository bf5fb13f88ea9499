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
      const { files: given = [], types = [] } = event.clipboardData ?? {};
      const files = [...given];
      // What was copied from a document or a table comes as a picture, too: its text is meant.
      const isText = ['text/plain', 'text/html'].every((type) => types.includes(type));
      if (!files.length || isText) return;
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
