import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import type { TextKey } from '../../../i18n';
import { HomeCardStyle } from './HomeCardStyle';
import { HomeSection } from './HomeSection';

interface HomeCardsProps {
  title: TextKey;
  main: ReactNode;
  /** The small cards: two stand one above the other. */
  children: ReactNode;
}

export function HomeCards({ title, main, children }: HomeCardsProps) {
  const cards = Children.toArray(children);
  const pairs = cards.flatMap((card, index) => (index % 2 === 0 ? [[card, cards[index + 1]]] : []));
  return (
    <HomeSection title={title}>
      {main}
      {pairs.map((pair, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the cards never change places
        <View key={index} style={HomeCardStyle.pair}>
          {pair}
        </View>
      ))}
    </HomeSection>
  );
}
