import { StyleSheet } from 'react-native';
import { Body, HorizontalHeader, ParsedText, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t, tGroup } from '../../../i18n';
import { type ReferralPromotion, useAccount } from '../../../store';
import { fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { ReferralStyle } from '../ReferralStyle';

const texts = 'referral.terms.referral_term';
const Heading = ({ value, level }: { value: string; level?: 1 }) => (
  <Text role="heading" level={level} value={value} style={styles.heading} />
);

/** What the free upgrade to the highest level is about. */
export function ReferralTerm({ route }: ScreenProps<{ referralPromotion?: ReferralPromotion } | undefined>) {
  const stored = useAccount('referralPromotion');
  const isUS = useAccount('infoLocation')?.country_code === 'US';
  const { rate = 0 } = route.params?.referralPromotion ?? stored ?? {};
  const extra = `${Utils.formatCurrencyByLocale(rate, 0)}%`;
  const strong = [extra, '$10,000', 'April 2nd 2021', 'May 1st 2021', '8%'];
  const paragraph = (text: string) => (
    <ParsedText
      key={text}
      style={ReferralStyle.termItemText}
      parse={strong.map((pattern) => ({ pattern, style: ReferralStyle.boldText }))}
    >
      {text}
    </ParsedText>
  );
  return (
    <Wrapper theme="dark" enabledAvoidKeyboard={false}>
      <HorizontalHeader />
      <Body>
        <Heading level={1} value={`${texts}.title`} />
        <Heading value={`${texts}.diamond_section.1_title`} />
        {paragraph(t(`${texts}.diamond_section.1_desc`))}
        <Heading value={`${texts}.diamond_section.2_title`} />
        {paragraph(t(`${texts}.diamond_section.2_desc`))}
        <Heading value={`${texts}.diamond_section.3_title`} />
        {paragraph(t(`${texts}.diamond_section.3_desc`))}
        <Heading value={`${texts}.promotions.title`} />
        {isUS &&
          Object.keys(tGroup('referral.terms.promotion_us')).map((key) =>
            paragraph(t(`referral.terms.promotion_us.${key as '1'}`, { extra })),
          )}
      </Body>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 10, marginBottom: 8, fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 25 },
});
