/*
 * Shows the questions and answers about NFTs under an introduction. The introduction is translated
 * first and then searched for the support address, which becomes a link that calls writeToSupport.
 */
import { StyleSheet, View } from 'react-native';
import { FAQs, ParsedText } from '../../../components';
import { t } from '../../../i18n';
import { writeToSupport } from '../../../platform/openLink';
import { EMAIL_SUPPORT } from '../../../tables';
import { Colors } from '../../../theme';

/**
 * The number 1 gives the keys "nft_reward.faq.sections.1_title" and
 * "nft_reward.faq.sections.1_desc". One more question needs its number here and both of its texts
 * among the translations.
 */
const sections = ['1', '2', '3'].map((number) => ({
  title: `nft_reward.faq.sections.${number}_title`,
  desc: `nft_reward.faq.sections.${number}_desc`,
}));

/** What customers ask about NFTs. */
export const NFTRewardQA = () => (
  <View style={styles.block}>
    <FAQs
      title="nft_reward.faq.title"
      faqs={sections}
      intro={
        <ParsedText
          parse={[{ pattern: EMAIL_SUPPORT, style: styles.link, onPress: () => void writeToSupport() }]}
          style={styles.text}
        >
          {t('nft_reward.faq.desc')}
        </ParsedText>
      }
    />
  </View>
);

const styles = StyleSheet.create({
  block: { marginTop: 14 },
  text: { marginBottom: 12, lineHeight: 20, color: '#3F4454' },
  link: { color: Colors.mariner, textDecorationLine: 'underline' },
});
