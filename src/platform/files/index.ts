import type { Files } from './types';

export type * from './types';

export const files: Files = {
  async download(url, headers) {
    const answer = await fetch(url, { headers });
    const body = await answer.blob();
    return { status: answer.status, mimeType: body.type, path: URL.createObjectURL(body) };
  },
  async keep({ path }, name) {
    const link = document.createElement('a');
    link.href = path;
    link.download = name;
    // The address stays: what is on the screen can be kept again.
    link.click();
  },
};
