import { useMemo } from 'react';
import { AchievementServices, AuthServices, useShared } from '../../../api';
import { useAccount, useProfile } from '../../../store';
import { type Answers, arrange } from './rules';

const { urls } = AchievementServices;

async function load(): Promise<Answers> {
  const [badges, own, actions, membership, firstDeposit] = await Promise.all([
    AchievementServices.getBadges(),
    AchievementServices.getOwnBadges(),
    AchievementServices.getLastActions(),
    AuthServices.getMemberShip(),
    AchievementServices.getFirstDeposit(),
    AuthServices.getUserProfile(),
  ]);
  if (!membership) throw { url: 'saving-api/reward/membership/' };
  return { badges, own, actions, membership, firstDeposit };
}

/** All badges, arranged for this customer. */
export function useAchievements() {
  const profile = useProfile();
  const location = useAccount('infoLocation') || undefined;
  const answers = useShared(`${urls.own} ${urls.badges} saving-api/reward/membership/`, load);
  const { data } = answers;
  const content = useMemo(
    () => data && arrange(data, { profile, location, now: Date.now() }),
    [data, profile, location],
  );
  return { ...answers, content };
}
