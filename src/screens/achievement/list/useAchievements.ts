/*
 * Joins the fetched badges with the profile and the location and passes them through arrange().
 * The clock is read inside the memo, so passing time alone rearranges nothing.
 */
import { useMemo } from 'react';
import { useBadges } from '../../../api';
import { useAccount, useProfile } from '../../../store';
import { arrange } from './rules';

/** All badges, arranged for this customer. */
export function useAchievements() {
  const profile = useProfile();
  const location = useAccount('infoLocation') || undefined;
  const answers = useBadges();
  const { data } = answers;
  const content = useMemo(
    () => data && arrange(data, { profile, location, now: Date.now() }),
    [data, profile, location],
  );
  return { ...answers, content };
}
