import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Images } from '../../assets/images';
import { HorizontalHeader, MyLogo, TabView, Wrapper } from '../../components';
import { cryptoTabStyles, TabBarLabel } from '../../components/pages/cryptoTabBar';
import { RenderTabBar } from '../../components/pages/renderTabBar';
import type { BodyTable } from '../../components/pages/screen';
import { Notification } from '../../features';
import { cryptoTabs } from './tabs';

/** A screen that lay over the tabs needs so long to go. */
const leaving = 400;

/** Whether the tab is in front, and nothing moves any more: what costs work waits for it. */
function useSettledFocus(): boolean {
  const [isFocus, setFocus] = useState(false);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setFocus(true), leaving);
      return () => {
        clearTimeout(timer);
        setFocus(false);
      };
    }, []),
  );
  return isFocus;
}

/** The crypto tab. What it shows comes from several areas, each in a tab of its own. */
export function CryptoScreen({ bodies }: { bodies: BodyTable }) {
  const isFocus = useSettledFocus();
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  const [loading, setLoading] = useState(false);
  return (
    <Wrapper
      theme="dark"
      bgImage={Images.bgBrown}
      bgImageStyle={{ height: 0.456 * width }}
      scrollEnabled={false}
      enabledAvoidKeyboard={false}
      loading={loading}
    >
      <HorizontalHeader
        heading="crypto.title"
        visibleButtonBack={false}
        left={<MyLogo size={30} />}
        right={<Notification />}
        containerStyle={styles.header}
      />
      <TabView
        navigationState={{ index, routes: cryptoTabs }}
        onIndexChange={setIndex}
        sceneContainerStyle={styles.scene}
        renderTabBar={(bar) => (
          <RenderTabBar
            {...bar}
            theme="dark"
            scrollEnabled
            renderLabel={TabBarLabel}
            style={[cryptoTabStyles.tabBarContainer, styles.bar]}
            tabStyle={styles.tab}
            indicatorStyle={styles.noIndicator}
          />
        )}
        renderScene={({ route: { key } }) => {
          const Body = bodies[key];
          return Body && <Body isFocus={isFocus} setLoading={setLoading} loading={loading} />;
        }}
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: 0 },
  bar: { marginLeft: 10 },
  /** As wide as its title. */
  tab: { minWidth: 0 },
  noIndicator: { height: 0 },
  scene: { paddingTop: 20 },
});
