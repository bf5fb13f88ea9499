import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Animations } from '../../../assets/animations';
import { FilledButton, Text } from '../../../components';
import { ScenePlayer } from '../../../platform/scenePlayer';
import { AccountReducerEnums, store, updateReduxAction } from '../../../store';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';

/** The part of the animation that stands for it before it plays. */
const still = 0.11;
/** Whether or not the animation can play: nobody is kept from going on. */
const longest = 3000;

const begin = () => store.dispatch(updateReduxAction(AccountReducerEnums.userKYCStep, 1));

/** Says what is asked for, and why. */
export function SubmitKYCIntro() {
  const [isPlaying, setPlaying] = useState(false);
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setTimeout(begin, longest);
    return () => clearTimeout(timer);
  }, [isPlaying]);

  return (
    <View style={styles.frame}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text role="heading" level={1} value="kyc.form_kyc_title" style={styles.title} />
        <ScenePlayer
          source={Animations.identityCheck}
          loop={false}
          speed={3}
          progress={isPlaying ? undefined : still}
          onEnd={begin}
          style={styles.scene}
        />
        <Text value="kyc.form_kyc_des" style={styles.question} />
        <Text value="kyc.form_kyc_des_note" style={styles.note} />
      </ScrollView>
      <View style={styles.footer}>
        {isPlaying ? (
          <View style={styles.gap} />
        ) : (
          <FilledButton title="kyc.verify_now" onPress={() => setPlaying(true)} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', paddingHorizontal: MainHorizontal, paddingBottom: 15 },
  title: {
    fontFamily: fontFamily.primary.bold,
    fontSize: 18,
    lineHeight: 24,
    textTransform: 'uppercase',
    textAlign: 'center',
  },
  scene: { width: 200, height: 200 },
  question: { width: '100%', maxWidth: 520, fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 21 },
  note: { marginTop: 8, maxWidth: 520, fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
  footer: { paddingHorizontal: MainHorizontal, paddingTop: 10, paddingBottom: getHeightBottomSpace() },
  /** As high as the button. */
  gap: { height: 45 },
});
