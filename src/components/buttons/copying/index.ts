import { useState } from 'react';
import { clipboard } from '../../../platform/clipboard';
import { setToast } from '../../../store';
import { useTimer } from '../../pages/hooks/useTimer';

/** Says whether it worked: a browser can forbid it, and nobody may believe that an address was copied when it was not. */
async function copy(text: string): Promise<boolean> {
  if (!text) return false;
  try {
    await clipboard.setText(text);
    return true;
  } catch {
    return false;
  }
}

/** Copies a text and tells it in a message. */
export async function copyAndTell(text: string) {
  if (await copy(text)) setToast({ message: 'common.message.copied', status: 'SUCCESS', isPublic: true });
}

/** For buttons that show by themselves that their text was copied: until it changes, or for `lasts` milliseconds. */
export function useCopy(text: string, lasts?: number) {
  const [copied, setCopied] = useState<string>();
  const timer = useTimer();
  return {
    isCopied: copied !== undefined && copied === text,
    copy: async () => {
      if (!(await copy(text))) return;
      setCopied(text);
      if (lasts) timer.start(() => setCopied(undefined), lasts);
    },
  };
}
