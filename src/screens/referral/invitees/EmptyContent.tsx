import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Images } from '../../../assets/images';
import { ScrollRow, Text } from '../../../components';
import { t, tText } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { ReferralStyle } from '../ReferralStyle';

const cards = [
  { name: 'best_service', Picture: Images.imgBestService },
  { name: 'best_rate', Picture: Images.imgBestRate },
  { name: 'multiple_earning', Picture: Images.imgMultipleEarning },
  { name: 'profit_market', Picture: Images.imgProfitMarket },
  { name: 'help_anytime', Picture: Images.imgHelpAnytime },
] as const;

/** What is to be had, for somebody who has invited nobody yet. */
export function EmptyContent() {
  const width = Math.min(useWindowDimensions().width / 1.8, 260);
  return (
    <View style={styles.block}>
      <Text role="heading" value="referral.empty_content.title" style={ReferralStyle.sectionTitle} />
      <ScrollRow style={styles.row} contentContainerStyle={styles.cards}>
        {cards.map(({ name, Picture }) => {
          const part = (end: string) => tText(`referral.empty_content.${name}_desc_${end}`, { defaultValue: '' });
          return (
            <View key={name} style={[ReferralStyle.card, styles.card, { width }]}>
              <Picture width={50} height={50} />
              <Text originalValue={t(`referral.empty_content.${name}`)} style={styles.title} />
              <Text style={styles.text}>
                {part('1')}
                <Text style={[styles.text, ReferralStyle.boldText]}>{part('bold')}</Text>
                {part('2')}
              </Text>
            </View>
          );
        })}
      </ScrollRow>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 16 },
  row: { marginTop: 16, marginHorizontal: -MainHorizontal },
  cards: { gap: 12, paddingHorizontal: MainHorizontal, paddingBottom: 12 },
  card: { alignItems: 'center', paddingVertical: 20, paddingHorizontal: 16 },
  title: {
    marginVertical: 10,
    fontFamily: fontFamily.primary.bold,
    fontSize: 14,
    lineHeight: 19,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: Colors.doveGray2 },
});
