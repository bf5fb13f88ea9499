import { sealedStorage } from '../../store/sealedStorage';
import { Utils } from '../../utils';
import { HEADER_AUTHORIZATION } from '../codes';
import { fetchTool } from '../fetchTool';

/** Where the tokens are kept whose sessions have ended here, until the platform knows it. */
const entry = 'SignedOut';

async function read(): Promise<string[]> {
  try {
    return JSON.parse((await sealedStorage.getItem(entry)) || '[]');
  } catch {
    return [];
  }
}
const write = (tokens: string[]) => sealedStorage.setItem(entry, JSON.stringify(tokens)).catch(() => undefined);

/** Ends a session at the platform; rejects when it can't be reached or refuses. */
export async function tellSignOut(token: string): Promise<void> {
  await write([...(await read()), token]);
  const headers = { [HEADER_AUTHORIZATION]: Utils.getTokenHeader(token) };
  let isKnown = true;
  try {
    await fetchTool.post('api/auth/logout', undefined, { headers, timeout: 8000 });
  } catch (failure) {
    // A session that has ended there already is refused with 401, which names no address.
    isKnown = !(failure && typeof failure === 'object' && 'url' in failure);
    throw failure;
  } finally {
    if (isKnown) await write((await read()).filter((other) => other !== token));
  }
}

/** For a start: tells what could not be told before. */
export async function tellFormerSignOuts(): Promise<void> {
  const tokens = await read();
  await write([]);
  for (const token of tokens) await tellSignOut(token).catch(() => undefined);
}
