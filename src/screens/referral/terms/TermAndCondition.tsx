import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilledButton, ParsedText, Text } from '../../../components';
import { moveNextLayout } from '../../../components/display/layoutMotion';
import { countShare } from '../../../features';
import { type TextValues, tGroup, tText } from '../../../i18n';
import { ReferralStyle } from '../ReferralStyle';

interface TermBlock {
  title: string;
  /** The group of its paragraphs: "label_1", "label_2" ... */
  group: string;
  /** Phrases that stand out. */
  strong?: (string | RegExp)[];
  values?: TextValues;
}

const Block = ({ title, group, strong = [], values }: TermBlock) => (
  <View style={styles.block}>
    <Text role="heading" value={title} style={ReferralStyle.blockTitle} />
    {Object.keys(tGroup(group))
      .filter((key) => key.startsWith('label_'))
      .map((key) => (
        <ParsedText
          key={key}
          style={ReferralStyle.termItemText}
          parse={strong.map((pattern) => ({ pattern, style: ReferralStyle.boldText }))}
        >
          {tText(`${group}.${key}`, values)}
        </ParsedText>
      ))}
  </View>
);

interface FoldedTermsProps {
  title: string;
  blocks: TermBlock[];
  onOpen?: () => void;
}

/** Terms that unfold under a button, and stay open. */
function FoldedTerms({ title, blocks, onOpen }: FoldedTermsProps) {
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    onOpen?.();
    moveNextLayout();
    setOpen(true);
  };
  return (
    <View style={styles.terms}>
      {isOpen ? (
        blocks.map((block) => <Block key={block.group} {...block} />)
      ) : (
        <FilledButton title={title} btnType="secondary" onPress={open} />
      )}
    </View>
  );
}

interface ReferralTermsProps {
  isUS: boolean;
  /** What the other parts of the screen say too. */
  referralReward: string;
  referralFlexReward: string;
  borrowRewardAmount: string;
}

const referralPhrases = [
  '10%',
  '$10',
  '$15',
  '$17.5',
  '$20',
  '200',
  /Promoter badge./,
  'Unique NFT',
  '0% APR',
  'Bronze Borrower',
];

export const ReferralTerms = ({ isUS, referralReward, referralFlexReward, borrowRewardAmount }: ReferralTermsProps) => (
  <FoldedTerms
    title="referral.terms.title"
    onOpen={() => countShare('referral', 'T&C')}
    blocks={[
      { title: 'referral.terms.title_1', group: 'referral.terms.general_terms' },
      {
        title: 'referral.terms.title_2',
        group: isUS ? 'referral.terms.us' : 'referral.terms.non_us',
        strong: referralPhrases,
        values: {
          flex_reward_percent: referralFlexReward,
          first_deposit_reward_amount: referralReward,
          borrow_reward_amount: borrowRewardAmount,
        },
      },
    ]}
  />
);

const affiliatePhrases = ['20%', '0% APR', '$20', '$100', '$1,000', '$4000'];

export const AffiliateTerms = () => (
  <FoldedTerms
    title="affiliate.terms.title"
    blocks={[
      {
        title: 'affiliate.terms.general_terms.title',
        group: 'affiliate.terms.general_terms',
        strong: affiliatePhrases,
      },
      { title: 'affiliate.terms.us.title', group: 'affiliate.terms.us', strong: affiliatePhrases },
    ]}
  />
);

const styles = StyleSheet.create({
  terms: { marginTop: 28, paddingBottom: 40 },
  block: { marginBottom: 16 },
});
