import type { RichTextEditor } from './types';

export { isFrameOf } from './isFrameOf';
export type * from './types';

/** Has the editor's script on its way while somebody still reads. On a phone it is there. */
export const fetchRichTextEditor = () => undefined;

/** The editor is heavy: it comes when somebody writes. */
export const loadRichTextEditor = async (): Promise<RichTextEditor> => (await import('./PhoneEditor')).PhoneEditor;
