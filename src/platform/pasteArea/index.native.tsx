import { TextInputWrapper } from 'expo-paste-input';
import type { PasteAreaProps } from './types';

export type * from './types';

const typeOf = (name: string) => `image/${/\.(\w+)$/.exec(name)?.[1]?.toLowerCase().replace('jpg', 'jpeg') ?? 'png'}`;

/** Notices pictures that are pasted into the text field inside. */
export const PasteArea = ({ onPaste, children }: PasteAreaProps) => (
  <TextInputWrapper
    onPaste={(pasted) => {
      if (pasted.type === 'text') return;
      const files = (pasted.type === 'images' ? pasted.uris : []).map((uri) => {
        const name = uri.split('/').at(-1) ?? '';
        return { name, size: 0, type: typeOf(name), uri };
      });
      onPaste({ error: pasted.type === 'unsupported', files });
    }}
  >
    {children}
  </TextInputWrapper>
);
