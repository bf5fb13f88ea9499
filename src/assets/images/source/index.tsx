import { cards } from './cards';
import { events } from './events';
import { grounds } from './grounds';
import { lottery } from './lottery';
import { nft } from './nft';
import type { Picture } from './picture';
import { recap } from './recap';
import { stories } from './stories';

/** Every bitmap of the registry by key. */
export const pictures: Record<string, Picture> = {
  ...grounds,
  ...cards,
  ...stories,
  ...events,
  ...lottery,
  ...nft,
  ...recap,
};
