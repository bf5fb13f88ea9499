/**
 * Whether an address may be shown as a frame inside the application: a video, and nothing else that lies near it. Anybody
 * can write one into a text, and a foreign page there could ask for somebody's password.
 */
export const isFrameOf = (frames: string, address: string): boolean =>
  frames !== '' && address.startsWith(frames) && /^[\w-]+(\?[\w=&%.-]*)?$/.test(address.slice(frames.length));
