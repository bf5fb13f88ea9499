import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Images } from '../../assets/images';
import { HorizontalHeader, Wrapper } from '../../components';
import { InternationalBank, USLinkedBank } from '../../features';
import { useProfile } from '../../store';
import { getHeightBottomSpace, MainHorizontal } from '../../theme';
import { Utils } from '../../utils';
import { WithdrawalLinkBanks } from './WithdrawalLinkBanks';

/** The customer's banks: linked ones, those linked in former times, and those for wires. */
export function Profile() {
  const profile = useProfile();
  const [isBusy, setBusy] = useState(false);
  const canLink = Utils.checkUserPT(profile) && Utils.checkUserUS(profile);
  return (
    <Wrapper bgImage={Images.bgLightSky} bgFull enabledAvoidKeyboard={false} loading={isBusy}>
      <HorizontalHeader title="bank_info.title" />
      <View style={styles.content}>
        {canLink && (
          <>
            <USLinkedBank isProfile onLoading={setBusy} />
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
