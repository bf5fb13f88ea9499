import { cards } from './cards';
import { grounds } from './grounds';
import type { Picture } from './picture';

/** Every bitmap of the registry by key. */
export const pictures: Record<string, Picture> = { ...grounds, ...cards };
