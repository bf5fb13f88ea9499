import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCardRecord } from '../../../api';
import { FAQs, HorizontalHeader, LoadFailed, VerticalHeader, Wrapper } from '../../../components';
import { useRest } from '../../../components/pages/hooks';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { tList } from '../../../i18n';
import { openLink } from '../../../platform/openLink';
import { settings } from '../../../settings';
import { Colors, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { pictures } from '../img';
import { DebitCardReward } from '../rewards/DebitCardReward';
import { debitStyles } from '../styles';
import { AptoCard } from './AptoCard';
import { PhoneSheet } from './PhoneSheet';
import { useCardHome } from './useCardHome';

/** The answer about the card's rules leads to them. */
const links = {
  rules: [
    {
      pattern: 'terms and conditions',
      style: { color: Colors.malibu, textDecorationLine: 'underline' as const },
      onPress: () => void openLink(`${settings.CARD_SITE_URL}/terms-of-service`),
    },
  ],
};

/** What lies below the edge of the screen comes after what is seen. */
const Below = ({ children }: { children: ReactNode }) => useRest() && children;

/** The debit card's home: the card or the way to one, what it earns, and what people ask about it. */
export function Apto() {
  const phoneSheet = useRef<BottomSheetModalHandle>(null);
  const { isFirst, isKnown, setKnown, getData } = useCardHome(phoneSheet);
  const issueCard = useCardRecord('issue_card');
  // Whoever has a card isn't offered another one because nobody could tell.
  const isUnknown = !isKnown && !issueCard;

  return (
    <Wrapper theme="dark" bgImage={pictures.bg} bgImageStyle={debitStyles.bg} initLoading={isFirst}>
      {issueCard || isUnknown ? (
        <HorizontalHeader title="apto.title" titleStyle={styles.title} />
      ) : (
        <VerticalHeader title="apto.title" subtitle="apto.desc" />
      )}
      {isUnknown ? (
        <LoadFailed theme="dark" onRetry={() => void getData()} />
      ) : (
        <AptoCard getData={getData} onUnknown={() => setKnown(false)} />
      )}
      <Below>
        <DebitCardReward />
        <View style={styles.faqs}>
          <FAQs faqs={tList('apto.faqs')} customs={links} />
        </View>
      </Below>
      <PhoneSheet sheet={phoneSheet} getData={getData} />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  title: { color: Colors.white, textTransform: 'capitalize' },
  faqs: { marginTop: 30, paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() },
});
