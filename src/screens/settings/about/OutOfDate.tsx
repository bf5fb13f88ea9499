import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { FilledButton, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { updates } from '../../../platform/updates';
import { tellPlainly } from '../../../store';
import { LINK_STORE } from '../../../tables';
import { Colors } from '../../../theme';

async function onUpdate() {
  if (!(await updates.install(LINK_STORE))) tellPlainly('out_date.none');
}

/** Asks for a newer version, and goes on without it. */
export const OutOfDate = ({ navigation }: ScreenProps) => (
  <Wrapper bgImage={null}>
    <View style={styles.content}>
      <View style={styles.picture}>
        <Images.bgOutOfDate />
      </View>
      <Text role="heading" level={1} value="out_date.desc" style={styles.text} />
      <FilledButton title="common.button.update_now" corner={100} onPress={onUpdate} style={styles.button} />
      <FilledButton
        title="common.button.update_later"
        btnType="secondary"
        corner={100}
        onPress={navigation.goBack}
        style={[styles.button, styles.later]}
      />
    </View>
  </Wrapper>
);

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 20 },
  picture: { alignSelf: 'stretch', alignItems: 'flex-end', marginBottom: 30 },
  text: {
    marginHorizontal: 50,
    marginBottom: 20,
    textAlign: 'center',
    fontSize: 15,
    lineHeight: 24,
    color: Colors.mariner,
  },
  button: { width: '50%', minWidth: 180, paddingVertical: 13 },
  later: { marginTop: 10 },
});
