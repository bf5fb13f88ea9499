/*
 * Offers the guide as an entry beside the wheel and shows it in a full-window layer. One flag
 * opens the layer for both ways in: the effect sets it when storage holds no mark of an earlier
 * visit, and the entry sets it on a press. The entry is disabled during a spin, so the guide can't
 * be opened over a turning wheel.
 */
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Image, ModalLayer, Text } from '../../../components';
import { t } from '../../../i18n';
import { storage } from '../../../platform/storage';
import { Colors, fontFamily, getHeightBottomSpace, useDimensions } from '../../../theme';
import { Entry } from './Entry';

const key = 'firstVisit';

/** How the wheel works: shown by itself on somebody's first visit. */
export function GiftBoxGuide({ spinning }: { spinning: boolean }) {
  const [isOpen, setOpen] = useState(false);
  const { width, height } = useDimensions();
  useEffect(() => {
    const look = async () => {
      // Whatever text is stored counts as a visit; only a missing or empty value opens the guide.
      if (!(await storage.getItem(key))) setOpen(true);
      // Written as soon as the guide is asked to open, not when it is closed, so leaving without
      // pressing the button still counts as having seen it.
      await storage.setItem(key, 'true');
    };
    // Failing storage must not disturb the wheel. If reading fails, the guide stays closed; if
    // writing fails, it is already open and may open by itself again next time.
    look().catch(() => undefined);
  }, []);
  const close = () => setOpen(false);
  return (
    <>
      <Entry label="gift_box.guide" icon={Images.icGiftTutorial} disabled={spinning} onPress={() => setOpen(true)} />
      <ModalLayer visible={isOpen} label={t('gift_box.guide')} backdropColor="#000D29" onBackdropPress={close}>
        <View style={styles.page}>
          <ScrollView>
            <Image
              source={Images.imgGiftTutorial}
              resizeMode="contain"
              // In a low window it could not be read.
              style={{ width, height: Math.max(height, 480) }}
            />
          </ScrollView>
          <Pressable role="button" onPress={close} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
            <Text value="common.button.ok" style={styles.text} />
          </Pressable>
        </View>
      </ModalLayer>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000D29' },
  button: {
    position: 'absolute',
    bottom: getHeightBottomSpace() + 20,
    minWidth: 100,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.white,
    borderRadius: 8,
    backgroundColor: '#000D29',
  },
  pressed: { opacity: 0.6 },
  text: { fontFamily: fontFamily.primary.semiBold, color: Colors.white },
});
