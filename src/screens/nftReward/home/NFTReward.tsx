import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { NFTRewardServices, useNFTChanges, useNFTRecord } from '../../../api';
import { HorizontalHeader, LoadFailed, TabView, Wrapper } from '../../../components';
import { NFTRewardGetYourReward } from '../claim/NFTRewardGetYourReward';
import { NFTRewardIntro } from '../claim/NFTRewardIntro';
import { NFTRewardYourReward } from '../owned/NFTRewardYourReward';
import { IsTabOpen } from '../parts/NFTRewardPlayVideo';
import { bodyOf } from '../parts/rewards';
import { TabBar } from './TabBar';

const routes = [{ key: '0' }, { key: '1' }];
const { refresh, chooseTab } = NFTRewardServices;
const again = () => void refresh();

/** What can be claimed, and what is the customer's own. */
export function NFTReward() {
  const rewards = useNFTRecord('reward');
  const owned = useNFTRecord('info');
  const index = useNFTRecord('step') === 1 ? 1 : 0;
  const [isLoading, setLoading] = useState(!rewards);
  useNFTChanges();
  useFocusEffect(
    useCallback(() => {
      void refresh().then(() => setLoading(false));
    }, []),
  );

  const body = bodyOf(rewards, owned);
  const claims = rewards ? <NFTRewardGetYourReward rewards={rewards} /> : <LoadFailed onRetry={again} />;
  const own = owned ? <NFTRewardYourReward items={owned} refreshData={refresh} /> : <LoadFailed onRetry={again} />;
  const title = { claim: 'nft_reward.tab.tab_1', owned: 'nft_reward.tab.tab_2', intro: undefined, tabs: undefined }[
    body
  ];
  return (
    <Wrapper bgImage={false} scrollEnabled={false} enabledAvoidKeyboard={false} initLoading={isLoading}>
      <HorizontalHeader title={title} heading={title ? undefined : 'nft_reward.reward'} />
      {!rewards && !owned && <LoadFailed onRetry={again} />}
      {body === 'claim' && claims}
      {body === 'owned' && own}
      {body === 'intro' && <NFTRewardIntro />}
      {body === 'tabs' && (rewards || owned) && (
        <TabView
          navigationState={{ index, routes }}
          onIndexChange={chooseTab}
          renderTabBar={() => <TabBar index={index} onChangeTab={chooseTab} />}
          renderScene={({ route: { key } }) => (
            <IsTabOpen value={key === routes[index]?.key}>{key === '0' ? claims : own}</IsTabOpen>
          )}
        />
      )}
    </Wrapper>
  );
}
