import { isFrameOf } from '../../../platform/richText';
import { settings } from '../../../settings';
import { youtubeRegex } from '../../../utils';

/** The video that an address of YouTube leads to; nothing for its other pages. */
export function videoIdOf(address: string): string | undefined {
  const link = address.trim();
  if (!youtubeRegex.test(link)) return undefined;
  const named = /[?&]v=([\w-]+)/.exec(link) ?? /\/(?:embed|v|shorts|live)\/([\w-]+)/.exec(link);
  return (named ?? /youtu\.be\/([\w-]+)/.exec(link))?.[1];
}

/** Where a video is watched by itself: a page that is made for a frame plays nothing there. */
export function watchAddress(address: string): string {
  const id = videoIdOf(address);
  return id ? `https://www.youtube.com/watch?v=${id}` : address;
}

/** Whether an address may be shown as a frame inside the application. */
export const isVideoFrame = (url: string): boolean => isFrameOf(settings.VIDEO_EMBED_URL, url);
