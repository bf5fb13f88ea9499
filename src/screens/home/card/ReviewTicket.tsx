import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { fetchTool } from '../../../api';
import { UnlockRewardTicket } from '../../../features';
import { SUBMIT_TRUSTPILOT_TYPE } from '../../../tables';
import { Utils } from '../../../utils';
import { CardMemberStyle } from './CardMemberStyle';

const fiveDays = 5 * 86_400;

/** Whether the customer has been here for long enough to say something about it. */
export function hasExperience(answer: unknown, now = Date.now()): boolean {
  const first = (answer as { first_deposit_date?: unknown } | null)?.first_deposit_date;
  const seconds = (now - Utils.timeOf(String(first ?? ''))) / 1000;
  return Math.trunc(seconds) > fiveDays;
}

/** The reward for a review, on the corner of the card. */
export function ReviewTicket() {
  const [isShown, setShown] = useState(false);
  useFocusEffect(
    useCallback(() => {
      fetchTool
        .get('exchange-api/exchange/first-deposit/')
        .then((answer) => setShown(hasExperience(answer)))
        .catch(() => setShown(false));
    }, []),
  );
  if (!isShown) return null;
  return (
    <View style={CardMemberStyle.ticket}>
      <UnlockRewardTicket Source={SUBMIT_TRUSTPILOT_TYPE.ACCOUNT} containerStyle={CardMemberStyle.gift} />
    </View>
  );
}
