/*
 * Floats a button over the page that opens the form for a new thread. The editor is fetched as
 * soon as the button is there, so that the form need not begin with that.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { AnimatedButton } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { fetchRichTextEditor } from '../../../platform/richText';
import { Colors } from '../../../theme';
import { behind } from '../../../utils/behind';

/** Begins a thread, from wherever one is on the page. */
export function ForumAddTopicButton() {
  useEffect(() => behind(fetchRichTextEditor), []);
  // With `box-none` the view itself takes no touches, only the button in it does.
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <AnimatedButton
        label={t('community.create_thread')}
        Icon={<Images.icAdd width={20} height={20} fill={Colors.white} />}
        onPress={() => navigate('COMMUNITY_CREATE_THREAD')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', right: 50, bottom: 50 } });
