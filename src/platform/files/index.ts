import { writable } from './fileName';
import type { Files } from './types';

export type * from './types';

const fetched = new Set<string>();

export const files: Files = {
  async download(url, headers) {
    const answer = await fetch(url, { headers, cache: 'no-store' });
    const body = await answer.blob();
    const path = URL.createObjectURL(body);
    fetched.add(path);
    return { status: answer.status, mimeType: body.type, path };
  },
  async keep({ path }, name) {
    const link = document.createElement('a');
    link.href = path;
    link.download = writable(name);
    // The address stays: what is on the screen can be kept again.
    link.click();
  },
  async clear() {
    for (const path of fetched) URL.revokeObjectURL(path);
    fetched.clear();
  },
};
