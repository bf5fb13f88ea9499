import { setToast } from '../../store';

/** The sentence that came with a failure, if one did. */
export function sentenceOf(failure: unknown): string | undefined {
  const { detail, message } = (failure ?? {}) as { detail?: unknown; message?: unknown };
  return [detail, message].find((text): text is string => typeof text === 'string' && text !== '');
}

/**
 * Tells of a failure. A report would send a picture of the screen to the support team, and here that can show a key, a
 * password or a code: none is offered.
 */
export const showFault = (message: string) => setToast({ message, no_send_report: true, isPublic: true });

export const showFailure = (failure: unknown) => showFault(sentenceOf(failure) ?? 'common.error');
