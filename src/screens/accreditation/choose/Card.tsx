import { ImageBackground, useWindowDimensions, View } from 'react-native';
import { FilledButton, Text } from '../../../components';
import { t } from '../../../i18n';
import { MainHorizontal } from '../../../theme';
import { AccreditationStyle as styles } from './AccreditationStyle';
import type { Method } from './methods';

/** The next card looks out at the edge of a phone; a wide window shows both. */
const peek = 10;
const widest = 420;
/** Of the picture at the top. */
const proportion = 86 / 300;

export function Card({ card, onSelect }: { card: Method; onSelect: () => void }) {
  const width = Math.min(useWindowDimensions().width - 2 * MainHorizontal - peek, widest);
  return (
    <View style={[styles.card, { width }]}>
      <ImageBackground
        source={card.picture}
        resizeMode="cover"
        style={[styles.cardHeader, { height: width * proportion }]}
      >
        <Text role="heading" value={card.title} style={styles.cardTitle} />
        <Text value={card.label} style={styles.cardLabel} />
      </ImageBackground>
      <Text value={card.desc} style={styles.cardText} />
      <View style={styles.cardFooter}>
        <FilledButton
          aria-label={`${t('common.button.select')}: ${t(card.title)}`}
          title="common.button.select"
          colors={[card.color, card.color]}
          onPress={onSelect}
        />
      </View>
    </View>
  );
}
