/*
 * Draws one investment plan as a card: a heading over a picture, its description, three facts, a
 * button that selects it and a link to more text. The plan's name finds both its look in
 * LO_PLAN_TERMS and its texts under `auto_invest`. Selecting hands the whole package to the route
 * of the plan.
 */
import { View } from 'react-native';
import type { InvestmentPackage } from '../../../api';
import { type Drawing, Images } from '../../../assets/images';
import { askAlert, FilledButton, Image, Link, Text } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { LO_PLAN_TERMS } from '../../../features';
import { tText } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { useDimensions, useNarrow } from '../../../theme';
import { readable } from '../../../theme/contrast';
import { CardStyle as styles, widthOf } from './CardStyle';
import { boundsOf, rangeOf } from './packages';

interface CardProps {
  item: InvestmentPackage;
  navigation: ScreenProps['navigation'];
}

/** What one plan buys, and the way to start it. */
export function Card({ item, navigation }: CardProps) {
  const { name, from_term, to_term, from_rate, to_rate } = item;
  // A name that the list doesn't know gets the look of the first entry, so there is a picture and
  // a colour in any case. The texts are still sought under the unknown name.
  const { bgHeader, mainColor } = LO_PLAN_TERMS.find(({ key }) => key === name) ?? LO_PLAN_TERMS[0];
  const width = widthOf(useDimensions().width);
  // The plan's colour goes through `readable` once, and the icons and the button share the result.
  const color = readable(mainColor);
  const isNarrow = useNarrow();
  // The key is put together from the plan's name and the part, so each plan needs all the parts
  // used here: title, desc_1, desc_2, month, interest, detail and read_more.
  const text = (part: string, values = {}) => tText(`auto_invest.${name}.${part}`, values);
  // Each text also serves as the React key of its row, so the three have to differ within a plan.
  const facts: [Drawing, string][] = [
    [Images.icClock, text('month', rangeOf(from_term, to_term))],
    [Images.icCallOutgoing, text('interest', rangeOf(from_rate, to_rate))],
    [Images.icCallOutgoing, text('detail')],
  ];

  // Nothing waits for the alert to be closed, hence the `void`.
  const onReadMore = () =>
    void askAlert({ title: '', des: text('read_more', boundsOf(item)), buttons: [{ text: 'common.button.ok' }] });

  // The header keeps a ratio of 86 to 300: a card 340 wide gets at least 97.5. As this is a
  // minimum, a title in large letters can still make it higher.
  return (
    <View style={[styles.card, { width }]}>
      <View style={[styles.header, { minHeight: (width * 86) / 300 }]}>
        <Image source={bgHeader} resizeMode="cover" style={styles.picture} />
        <Text role="heading" originalValue={text('title')} style={styles.title} />
      </View>
      <View style={[styles.body, isNarrow && styles.tight]}>
        <Text originalValue={text('desc_1')} style={styles.desc} />
        {facts.map(([Icon, fact]) => (
          <View key={fact} style={[styles.fact, isNarrow && styles.tight]}>
            <Icon width={18} height={18} stroke={color} />
            <Text originalValue={fact} style={styles.factText} />
          </View>
        ))}
        <Text originalValue={text('desc_2')} style={styles.desc} />
      </View>
      <View style={styles.footer}>
        <FilledButton
          title="common.button.select"
          colors={[color, color]}
          onPress={() => navigation.navigate(Route.AUTO_INVEST_PLAN, { selectedPlan: item })}
        />
        <Link text="auto_invest.read_more" onPress={onReadMore} containerStyle={styles.more} style={styles.moreText} />
      </View>
    </View>
  );
}
