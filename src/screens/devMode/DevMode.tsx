/*
 * Keeps one switch in step with a stored value. On mount the value sets the switch; a flip moves
 * the switch, then writes or removes the value, then asks for the location again. That request has
 * to come after the write, because the stored value decides which country ends up in the store.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthServices, DEV_MODE_IP } from '../../api';
import { HorizontalHeader, Toggle, Wrapper } from '../../components';
import { storage } from '../../platform/storage';
import { GlobalStyle, Spacing } from '../../theme';

/** Lets a tester use the application as if the phone were in the United States. */
export function DevMode() {
  const [isUS, setUS] = useState(false);
  useEffect(() => {
    // Whatever is stored turns the switch on; an empty or failed read leaves it off.
    storage.getItem(DEV_MODE_IP).then(
      (country) => country && setUS(true),
      () => undefined,
    );
  }, []);

  const flip = async (isOn: boolean) => {
    setUS(isOn);
    try {
      if (isOn) await storage.setItem(DEV_MODE_IP, JSON.stringify('US'));
      else await storage.removeItem(DEV_MODE_IP);
    } catch {
      return;
    }
    void AuthServices.getInfoLocation();
  };

  return (
    <Wrapper bgImage={false}>
      <HorizontalHeader title="security.dev_mode.title" containerStyle={GlobalStyle.common.headerBorderBottom} />
      <View style={styles.row}>
        <Toggle label="security.dev_mode.set_ip" value={isUS} onValueChange={flip} />
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  row: {
    ...GlobalStyle.common.headerBorderBottom,
    paddingHorizontal: Spacing.MainHorizontal,
    paddingVertical: 12,
  },
});
