import { setToast, store } from '../../../store';

/** The sentence that came with a failure, if one did. */
export function sentenceOf(failure: unknown): string | undefined {
  const { detail, message } = (failure ?? {}) as { detail?: unknown; message?: unknown };
  return [detail, message].find((text): text is string => typeof text === 'string' && text !== '');
}

export const showFailure = (failure: unknown) =>
  store.dispatch(setToast({ message: sentenceOf(failure) ?? 'common.error', no_send_report: true }));
