import { type Ref, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { BottomSheetModal, FilledButton, HeaderModalTitle, Text, UploadFiles } from '../../../components';
import type { PickedFile } from '../../../components/fields/filePickers';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { openLink } from '../../../platform/openLink';
import { LINK_STORE_REVIEW } from '../../../tables';
import { Colors, MainHorizontal } from '../../../theme';

interface ReviewSheetProps {
  /** Chosen before, where it has not been sent yet. */
  file?: PickedFile;
  onChange: (file: PickedFile) => void;
  onSubmit: (file: PickedFile) => void;
  ref: Ref<BottomSheetModalHandle>;
}

const store = Platform.OS === 'ios' ? 'Apple Store' : 'Google Play';

function Content({ file, onChange, onSubmit }: Omit<ReviewSheetProps, 'ref'>) {
  // Each refusal is a new one: the row shows it again.
  const [missing, setMissing] = useState<object>();
  return (
    <View style={styles.body}>
      <Text style={styles.text}>
        <Text value="gift_box.mission.review_app.desc" style={styles.text} />
        <Text
          value="gift_box.mission.review_app.desc_1"
          i18nParams={{ store_type: store }}
          onPress={() => void openLink(LINK_STORE_REVIEW)}
          style={[styles.text, styles.link]}
        />
        <Text value="gift_box.mission.review_app.desc_2" style={styles.text} />
      </Text>
      <UploadFiles
        title={file?.name ?? 'achievement.upload_file.title'}
        note={file ? undefined : 'achievement.upload_file.note'}
        onChange={onChange}
        error={missing}
      />
      <FilledButton title="common.button.submit" onPress={() => (file ? onSubmit(file) : setMissing({}))} />
    </View>
  );
}

/** A picture of a review in the store. */
export const ReviewSheet = ({ ref, ...content }: ReviewSheetProps) => (
  <BottomSheetModal ref={ref}>
    <HeaderModalTitle theme="light" title="gift_box.mission.review_app.title" badgeTitle="gift_box.mission.title" />
    <Content {...content} />
  </BottomSheetModal>
);

const styles = StyleSheet.create({
  body: { rowGap: 16, paddingHorizontal: MainHorizontal, paddingTop: 16 },
  text: { lineHeight: 21 },
  link: { color: Colors.mariner, textDecorationLine: 'underline' },
});
