import { orRenew } from '../lateScripts';
import type { RichTextEditor } from './types';

export { isFrameOf } from './isFrameOf';
export type * from './types';

/** The editor is heavy: it comes when somebody writes. */
export const loadRichTextEditor = async (): Promise<RichTextEditor> =>
  (await orRenew(() => import('./Editor'))).default;
