import { type Download, files } from '../platform/files';
import { settings } from '../settings';
import { store } from '../store';
import { type ErrorRecord, Utils } from '../utils';
import { HTTP_STATUS_OK } from './codes';
import { forOwner } from './forOwner';

/** The platform gives a file to its owner only; nobody else's server learns who asks. */
const credentials = () => ({
  'x-api-key': settings.API_KEY,
  'x-app-k': settings.COOKIE,
  Authorization: Utils.getTokenHeader(store.getState().account.token ?? ''),
});

/** Fetches a file, past the HTTP client: a refused one signs nobody out. Rejects when it can't be had. */
export async function downloadFile(
  address: string,
  extension: string,
  headers: Record<string, string> = {},
): Promise<Download> {
  const isOwn = address.startsWith(settings.DOMAIN_URL);
  // It comes late, and is shown or kept at once.
  const answer = await forOwner(() =>
    files.download(address, isOwn ? { ...headers, ...credentials() } : headers, extension),
  );
  if (answer.status !== HTTP_STATUS_OK) throw { url: address, status: answer.status } satisfies ErrorRecord;
  return answer;
}
