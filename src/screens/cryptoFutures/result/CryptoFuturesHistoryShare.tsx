/*
 * Shows a share button that opens a dark layer with the card of the closed position. The card is
 * not told to show a button of its own, so it shares itself soon after it is mounted. When that
 * share ends, the card calls back and the layer closes.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { CryptoFutureOrder } from '../../../api';
import { Images } from '../../../assets/images';
import { ModalLayer } from '../../../components/sheets/modalLayer';
import { t } from '../../../i18n';
import { Colors, getHeightStatusBar, heightHeaderBar } from '../../../theme';
import { HistoryCardImage } from './HistoryCardImage';

/** Shares the card of a closed position. */
export function CryptoFuturesHistoryShare({ order }: { order: CryptoFutureOrder }) {
  const [isOpen, setOpen] = useState(false);
  // Serves both ways out: a press beside the card and the end of a share. Coming second changes
  // nothing.
  const close = () => setOpen(false);
  return (
    <>
      <Pressable
        role="button"
        aria-label={t('common.button.share')}
        onPress={() => setOpen(true)}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Images.icPetShare width={20} height={20} color={Colors.black} />
      </Pressable>
      <ModalLayer
        visible={isOpen}
        label="common.button.share"
        motion="fade"
        backdropOpacity={0.9}
        onBackdropPress={close}
      >
        <View pointerEvents="box-none" style={styles.card}>
          <HistoryCardImage order={order} onHideShare={close} />
        </View>
      </ModalLayer>
    </>
  );
}

/**
 * The button gives a 20 point icon a touch area of 44.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  card: { flex: 1, alignItems: 'center', paddingTop: getHeightStatusBar() + heightHeaderBar },
});
