import { useFocusEffect } from '@react-navigation/native';
import { View } from 'react-native';
import { fetchTool, refresh, useShared } from '../../../api';
import { UnlockRewardTicket } from '../../../features';
import { SUBMIT_TRUSTPILOT_TYPE } from '../../../tables';
import { Utils } from '../../../utils';
import { CardMemberStyle } from './CardMemberStyle';

const fiveDays = 5 * 86_400;
const url = 'exchange-api/exchange/first-deposit/';
const look = () => void refresh(url);

/** Whether the customer has been here for long enough to say something about it. */
export function hasExperience(answer: unknown, now = Date.now()): boolean {
  const first = (answer as { first_deposit_date?: unknown } | null)?.first_deposit_date;
  const seconds = (now - Utils.timeOf(String(first ?? ''))) / 1000;
  return Math.trunc(seconds) > fiveDays;
}

/** The reward for a review, on the corner of the card. */
export function ReviewTicket() {
  const { data, failed } = useShared(url, () => fetchTool.get(url));
  useFocusEffect(look);
  if (failed || !hasExperience(data)) return null;
  return (
    <View style={CardMemberStyle.ticket}>
      <UnlockRewardTicket Source={SUBMIT_TRUSTPILOT_TYPE.ACCOUNT} containerStyle={CardMemberStyle.gift} />
    </View>
  );
}
