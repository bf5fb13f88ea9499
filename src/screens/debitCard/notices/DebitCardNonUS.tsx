import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image, Text, VerticalHeader, Wrapper } from '../../../components';
import { Colors, MainHorizontal } from '../../../theme';
import { pictures } from '../img';
import { Sparkles } from '../parts/Sparkles';
import { debitStyles } from '../styles';

/** For people outside of the United States: there is no card for them. */
export function DebitCardNonUS() {
  const { width } = useWindowDimensions();
  const across = Math.min(width, 480);
  return (
    <Wrapper theme="dark" bgImage={pictures.bg} bgImageStyle={debitStyles.bg}>
      <VerticalHeader title="apto.title" subtitle="apto.desc" />
      <View style={styles.content}>
        <Sparkles width={across} />
        <Image source={pictures.twoCards} style={{ width: across, height: (across * 308) / 373 }} />
        <Text value="apto.non_us" style={styles.text} />
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', paddingBottom: 40 },
  text: {
    maxWidth: 480,
    marginTop: 24,
    paddingHorizontal: MainHorizontal,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.cadetBlue,
  },
});
