import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import type { Drawing } from '../../../assets/images';
import { Text } from '../../../components';
import type { TextKey } from '../../../i18n';
import type { PlainRoute } from '../../../navigation/navigationRef';
import { type Guards, openGuarded } from '../guards';
import { HomeCardStyle } from './HomeCardStyle';

interface HomeCardItemProps extends Guards {
  /** A text key, or an element. */
  title: ReactNode;
  desc: TextKey;
  picture: Drawing;
  /** Without one, whatever stands around the card takes the press. */
  screen?: PlainRoute;
}

/** One of the smaller products of a section. */
export function HomeCardItem(props: HomeCardItemProps) {
  const { title, desc, picture: Picture, screen } = props;
  const card = (
    <LinearGradient
      colors={['#25272F', '#1B1C22']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={HomeCardStyle.card}
    >
      <Picture width={34} height={34} />
      {typeof title === 'string' ? <Text value={title} numberOfLines={2} style={HomeCardStyle.title} /> : title}
      <Text value={desc} style={HomeCardStyle.desc} />
    </LinearGradient>
  );
  if (!screen) return card;
  return (
    <Pressable
      role="button"
      onPress={() => openGuarded(screen, props)}
      style={({ pressed }) => [HomeCardStyle.fill, pressed && HomeCardStyle.pressed]}
    >
      {card}
    </Pressable>
  );
}
