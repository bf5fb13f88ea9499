import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { nativeDriver } from '../../../components/display/motion';
import { Colors, fontFamily, useDimensions } from '../../../theme';

const tabs = ['nft_reward.tab.tab_1', 'nft_reward.tab.tab_2'] as const;
/** A tab that was chosen on an earlier visit is reached by a slide, too. */
const firstWait = 500;

/** The two tabs, and the line that slides below them. */
export function TabBar({ index, onChangeTab }: { index: number; onChangeTab: (index: number) => void }) {
  const { width } = useDimensions();
  const [place] = useState(() => new Animated.Value(0));
  const isFirst = useRef(true);
  useEffect(() => {
    const slide = Animated.timing(place, {
      toValue: index,
      duration: 200,
      delay: isFirst.current ? firstWait : 0,
      useNativeDriver: nativeDriver,
    });
    slide.start(() => {
      isFirst.current = false;
    });
    return () => slide.stop();
  }, [index, place]);
  const half = width / 2;
  return (
    <View>
      <View role="tablist" style={styles.row}>
        {tabs.map((name, at) => (
          <Pressable
            key={name}
            role="tab"
            aria-selected={at === index}
            onPress={() => onChangeTab(at)}
            style={styles.tab}
          >
            <Text value="nft_reward.reward" style={[styles.small, at === index && styles.blue]} />
            <Text value={name} style={[styles.name, at === index && styles.black]} />
          </Pressable>
        ))}
      </View>
      <View style={styles.track}>
        <Animated.View
          style={[
            styles.line,
            {
              width: half,
              transform: [{ translateX: place.interpolate({ inputRange: [0, 1], outputRange: [0, half] }) }],
            },
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tab: {
    flex: 1,
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    paddingVertical: 8,
  },
  small: { fontSize: 10, lineHeight: 14, letterSpacing: 1, textTransform: 'uppercase', color: '#6B6F7E' },
  name: { textAlign: 'center', fontFamily: fontFamily.primary.semiBold, lineHeight: 20, color: '#6B6F7E' },
  blue: { color: '#2030D0' },
  black: { color: Colors.black },
  track: { height: 3, backgroundColor: '#E2E4EC' },
  line: { height: 3, backgroundColor: '#2030D0' },
});
