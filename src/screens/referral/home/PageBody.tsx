import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LoadingPage } from '../../../components';
import { ReferralStyle } from '../ReferralStyle';

/** The light band below the code. It comes as a whole: nothing in it moves under a finger. */
export const PageBody = ({ isThere, children }: { isThere: boolean; children: ReactNode }) => (
  <View style={[ReferralStyle.bodyContent, !isThere && ReferralStyle.waiting]}>
    {isThere ? children : <LoadingPage theme="light" />}
  </View>
);
