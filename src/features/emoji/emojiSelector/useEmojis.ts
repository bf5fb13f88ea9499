import { useLoad } from '../../../api';
import { t } from '../../../i18n';
import { orRenew } from '../../../platform/lateScripts';
import type Table from './table';

let arrived: typeof Table | undefined;

async function load() {
  arrived ??= (await orRenew(() => import('./table'))).default;
  return arrived;
}

/**
 * The table of emojis: `useEmojis().table?.find(':heart:')?.char`. It comes late, the first time that somebody wants it;
 * from then on it is there at once.
 */
export function useEmojis() {
  const { data, failed, reload } = useLoad('emojis', load);
  return { table: arrived ?? data, failed, reload };
}

/** Under one text. */
const mostShown = 30;

/** Of the reactions that were told those which are emojis: anybody can invent as many as they like. */
export function useEmojisAmong(codes: string[]): string[] {
  const { table } = useEmojis();
  return codes.filter((code) => !table || table.find(code)).slice(0, mostShown);
}

/** One emoji, by its name between colons. Anybody can invent one that says something: it is never shown or read out. */
export function useEmoji(code: string) {
  const { table } = useEmojis();
  const found = table?.find(code);
  return {
    // The space is kept until the emojis are there.
    char: found?.char ?? (table ? '❔' : ' '),
    label: found?.label ?? t('emoji.unknown'),
  };
}
