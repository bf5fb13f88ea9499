/*
 * Draws clock hands inside a circular arrow on a violet disc.
 */
import { disc } from '../art/signs';
import { thing } from '../ink';

export default thing(disc('M50 32v18l13 8M29 49a21 21 0 1 0 7-16M30 27v10h10', '@violet', '#3D2CA8'), 36);
