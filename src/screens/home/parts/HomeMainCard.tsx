import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, View } from 'react-native';
import { Animations } from '../../../assets/animations';
import type { Drawing } from '../../../assets/images';
import { Text } from '../../../components';
import type { TextKey } from '../../../i18n';
import type { PlainRoute } from '../../../navigation/navigationRef';
import { ScenePlayer } from '../../../platform/scenePlayer';
import { openGuarded } from '../guards';
import { HomeCardStyle } from './HomeCardStyle';

interface HomeMainCardProps {
  title: TextKey;
  desc: TextKey;
  /** Percent a year. */
  rate?: number;
  rateLabel?: TextKey;
  /** From the upper left. */
  ground: readonly [string, string];
  picture: Drawing;
  /** There is a reward to be had. */
  isReward?: boolean;
  screen: PlainRoute;
}

/** What a section is about first of all. */
export function HomeMainCard(props: HomeMainCardProps) {
  const { title, desc, rate, rateLabel, ground, picture: Picture, isReward = false, screen } = props;
  return (
    <Pressable
      role="button"
      onPress={() => openGuarded(screen)}
      style={({ pressed }) => [HomeCardStyle.fill, pressed && HomeCardStyle.pressed]}
    >
      <LinearGradient colors={ground} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={HomeCardStyle.main}>
        <Text value={title} style={HomeCardStyle.mainTitle} />
        <Text value={desc} style={HomeCardStyle.mainDesc} />
        <View style={HomeCardStyle.foot}>
          {rate !== undefined && (
            <View style={HomeCardStyle.rate}>
              <Text value={rateLabel} style={HomeCardStyle.rateLabel} />
              <Text originalValue={`${rate}%`} numberOfLines={1} adjustsFontSizeToFit style={HomeCardStyle.rateValue} />
            </View>
          )}
          <View style={HomeCardStyle.mainPicture}>
            <Picture width="100%" height={80} />
          </View>
        </View>
        {isReward && <ScenePlayer source={Animations.giftBox} style={HomeCardStyle.reward} />}
      </LinearGradient>
    </Pressable>
  );
}
