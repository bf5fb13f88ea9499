import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LinkedBank } from '../../api';
import { Images } from '../../assets/images';
import { HorizontalHeader, Wrapper } from '../../components';
import type { ScreenProps } from '../../components/pages/screen';
import { InternationalBank, USLinkedBank } from '../../features';
import { useAccount } from '../../store';
import { getHeightBottomSpace, MainHorizontal } from '../../theme';
import { Utils } from '../../utils';
import { WithdrawalLinkBanks } from './WithdrawalLinkBanks';

interface ProfileParams {
  /** Told the linked banks after every load. */
  onRefresh?: (banks?: LinkedBank[]) => void;
}

/** The customer's banks: linked ones, those linked in former times, and those for wires. */
export function Profile({ route }: ScreenProps<ProfileParams | undefined>) {
  const profile = useAccount('userProfile');
  const [isBusy, setBusy] = useState(false);
  const canLink = Utils.checkUserPT(profile) && Utils.checkUserUS(profile);
  return (
    <Wrapper bgImage={Images.bgLightSky} bgFull enabledAvoidKeyboard={false} loading={isBusy}>
      <HorizontalHeader title="bank_info.title" />
      <View style={styles.content}>
        {canLink && (
          <>
            <USLinkedBank isProfile onLoading={setBusy} onRefresh={route.params?.onRefresh} />
            <WithdrawalLinkBanks onLoading={setBusy} />
          </>
        )}
        <InternationalBank isProfile onLoading={setBusy} />
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  content: { rowGap: 20, paddingTop: 15, paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() },
});
