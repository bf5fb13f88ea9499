import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useCardRecord } from '../../../api';
import { BottomSheetModal, FilledButton, HeaderModalTitle, Image } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { AptoCardConfirmInfo } from '../application/AptoCardConfirmInfo';
import { pictures } from '../img';
import { SmsText } from '../parts/SmsText';
import { Sparkles } from '../parts/Sparkles';
import { AptoCardItemInfo } from './AptoCardItemInfo';
import { applicationHeader } from './applicationHeader';

function AddCard({ onPress }: { onPress: () => void }) {
  const { width } = useWindowDimensions();
  const across = Math.min(width, 480) - 2 * MainHorizontal;
  return (
    <View style={styles.add}>
      <Sparkles width={across} />
      <Image source={pictures.twoCards} style={{ width: across, height: (across * 308) / 373 }} />
      <FilledButton title="apto.add_card" onPress={onPress} style={styles.button} />
    </View>
  );
}

function ApplicationHeader() {
  const { title, desc, isCode } = applicationHeader(useCardRecord('account_apply'), useCardRecord('verification'));
  return (
    <HeaderModalTitle
      badgeTitle="apto.title"
      title={title}
      desc={isCode ? <SmsText style={styles.codeText} /> : desc}
    />
  );
}

interface AptoCardProps {
  /** Loads the card's records. */
  getData: () => Promise<void>;
  /** Nobody can tell whether there is one. */
  onUnknown: () => void;
}

/** The card, or the way to one. */
export function AptoCard({ getData, onUnknown }: AptoCardProps) {
  const issueCard = useCardRecord('issue_card');
  const sheet = useRef<BottomSheetModalHandle>(null);
  const open = () => sheet.current?.open();
  const close = async () => {
    await getData();
    sheet.current?.close();
  };

  return (
    <>
      {issueCard ? (
        <AptoCardItemInfo issueCard={issueCard} onRetry={() => void getData()} />
      ) : (
        <AddCard onPress={open} />
      )}
      <BottomSheetModal ref={sheet} theme="dark" label="apto.add_card">
        <AptoCardConfirmInfo header={<ApplicationHeader />} onClose={close} onUnknown={onUnknown} openModal={open} />
      </BottomSheetModal>
    </>
  );
}

const styles = StyleSheet.create({
  add: { alignItems: 'center', paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() },
  button: { marginTop: 24 },
  codeText: { marginTop: 10, fontSize: 14, lineHeight: 20, color: '#9A9FB3' },
});
