import { useFocusEffect } from '@react-navigation/native';
import { View } from 'react-native';
import { refreshFirstDeposit, useFirstDeposit } from '../../../api';
import { UnlockRewardTicket } from '../../../features';
import { SUBMIT_TRUSTPILOT_TYPE } from '../../../tables';
import { Utils } from '../../../utils';
import { CardMemberStyle } from './CardMemberStyle';

const fiveDays = 5 * 86_400;
const look = () => void refreshFirstDeposit();

/** Whether the customer has been here for long enough to say something about it. */
export function hasExperience(firstDeposit: string | undefined, now = Date.now()): boolean {
  const seconds = (now - Utils.timeOf(firstDeposit ?? '')) / 1000;
  return Math.trunc(seconds) > fiveDays;
}

/** The reward for a review, on the corner of the card. */
export function ReviewTicket() {
  const { data, failed } = useFirstDeposit();
  useFocusEffect(look);
  if (failed || !hasExperience(data)) return null;
  return (
    <View style={CardMemberStyle.ticket}>
      <UnlockRewardTicket Source={SUBMIT_TRUSTPILOT_TYPE.ACCOUNT} containerStyle={CardMemberStyle.gift} />
    </View>
  );
}
