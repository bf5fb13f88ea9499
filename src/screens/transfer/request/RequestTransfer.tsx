import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Images } from '../../../assets/images';
import { Body, ScanQRCode, Text } from '../../../components';
import { checkSize } from '../../../components/fields/filePickers';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { type TextKey, t } from '../../../i18n';
import { readPicture } from '../../../platform/camera';
import { imagePicker } from '../../../platform/imagePicker';
import { type RootState, setAlert } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { MyQRCode } from './MyQRCode';
import { readRequest } from './requestCode';

const tabs = [
  { title: 'request_transfer.scan_qr_code', Icon: Images.icScan },
  { title: 'request_transfer.my_qr_code', Icon: Images.icQRCode },
] as const;

const tell = (message: TextKey) => setAlert('', message, [{ text: 'common.button.ok' }], false, 'fail');

/** Money asked for by a code: the camera or a picture reads somebody's, and the customer shows their own. */
export function RequestTransfer({ navigation }: { navigation: ScreenNavigation }) {
  const [active, setActive] = useState(0);
  // The camera reads many times a second: nothing new is told while something is being told.
  const isPaused = useSelector(({ toast }: RootState) => toast.isShowAlert);

  const read = (text: string) => {
    const asked = readRequest(text);
    if (asked === 'invalid') tell('request_transfer.invalid_qr_code');
    else if (asked) navigation.navigate(Route.TRANSFER, asked);
  };
  const upload = async () => {
    const picked = await imagePicker.library({ base64: false });
    if (!('asset' in picked) || !checkSize(picked.asset.fileSize)) return;
    const found = await readPicture(picked.asset.uri).catch(() => undefined);
    if (!navigation.isFocused()) return;
    if (!found) tell('request_transfer.cannot_detect_qr_code');
    else if (found[0] === undefined) tell('request_transfer.invalid_qr_code');
    else read(found[0]);
  };

  return (
    <Body>
      <View role="tablist" aria-label={t('request_transfer.ways')} style={styles.tabs}>
        {tabs.map(({ title, Icon }, index) => {
          const isActive = index === active;
          const color = isActive ? Colors.white : Colors.doveGray2;
          return (
            <Pressable
              key={title}
              role="tab"
              aria-selected={isActive}
              onPress={() => setActive(index)}
              style={({ pressed }) => [styles.tab, isActive && styles.activeTab, pressed && styles.pressed]}
            >
              <Icon width={18} height={18} fill={color} />
              <Text value={title} style={[styles.title, { color }]} />
            </Pressable>
          );
        })}
      </View>
      {active === 0 ? (
        <ScanQRCode onConfirm={(text) => !isPaused && read(text)} onUpload={() => void upload()} />
      ) : (
        <MyQRCode />
      )}
    </Body>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', columnGap: 10, marginBottom: 20 },
  tab: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    padding: 8,
    borderRadius: 10,
    backgroundColor: Colors.gallery,
  },
  activeTab: { backgroundColor: Colors.denimBlue },
  pressed: { opacity: 0.7 },
  title: { flexShrink: 1, fontFamily: fontFamily.primary.semiBold, fontSize: 13 },
});
