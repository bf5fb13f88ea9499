import { type RefObject, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

/**
 * Japanese, Chinese or Korean signs are composed of several keys. A browser's input method writes all of them again with
 * each key, so a text that was rewritten meanwhile would be there twice: what is composed stays as it is until it is done.
 */
export function useComposing(field: RefObject<TextInput | null>, held: string) {
  const isComposing = useRef(false);
  const [draft, setDraft] = useState<{ typed: string; text: string }>();
  useEffect(() => {
    // Phones have elements too, but theirs tell nothing.
    if (typeof document === 'undefined') return undefined;
    const input = field.current as unknown as HTMLElement | null;
    if (!input) return undefined;
    const begin = () => {
      isComposing.current = true;
    };
    const end = () => {
      isComposing.current = false;
      setDraft(undefined);
    };
    input.addEventListener('compositionstart', begin);
    input.addEventListener('compositionend', end);
    return () => {
      input.removeEventListener('compositionstart', begin);
      input.removeEventListener('compositionend', end);
    };
  }, [field]);
  return {
    /** What is being composed, while the field holds what was made of it. */
    shown: draft?.text === held ? draft.typed : undefined,
    take: (typed: string, text: string) =>
      setDraft(isComposing.current && typed !== text ? { typed, text } : undefined),
  };
}
