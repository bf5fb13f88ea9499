import { orRenew } from '../lateScripts';
import type { RichTextEditor } from './types';

export { isFrameOf } from './isFrameOf';
export type * from './types';

/** Has the editor's script on its way while somebody still reads. */
export const fetchRichTextEditor = () => void import('./Editor').catch(() => undefined);

/** The editor is heavy: it comes when somebody writes. */
export const loadRichTextEditor = async (): Promise<RichTextEditor> =>
  (await orRenew(() => import('./Editor'))).default;
