import { Children, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { TextKey } from '../../../i18n';
import { HomeCardStyle } from './HomeCardStyle';
import { HomeSection } from './HomeSection';

/** Below this a card's texts don't read well: the row scrolls instead. */
const least = 150;

/** Few columns fill the window; of many, two are seen and the next one shows its edge. */
function columnWidth(window: number, columns: number) {
  const share = (window - 30) / columns - 10;
  return share < least ? Math.max((window - 60) / 2, least) : share;
}

interface HomeCardsProps {
  title: TextKey;
  main: ReactNode;
  /** The small cards: two stand one above the other. */
  children: ReactNode;
}

export function HomeCards({ title, main, children }: HomeCardsProps) {
  const { width } = useWindowDimensions();
  const cards = Children.toArray(children);
  const pairs = cards.flatMap((card, index) => (index % 2 === 0 ? [[card, cards[index + 1]]] : []));
  const columns = [main, ...pairs];
  return (
    <HomeSection title={title}>
      {columns.map((column, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the cards never change places
        <View key={index} style={[HomeCardStyle.column, { width: columnWidth(width, columns.length) }]}>
          {column}
        </View>
      ))}
    </HomeSection>
  );
}
