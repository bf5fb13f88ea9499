import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { ChosenFile } from '../../../api';
import { Images } from '../../../assets/images';
import { ActionSheet, Image, Text } from '../../../components';
import { checkSize, chooseDocument, chooseImage } from '../../../components/fields/filePickers';
import type { ActionSheetHandle } from '../../../components/sheets/actionSheet';
import { type TextKey, type TextValues, t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';

interface UploadDocumentProps {
  label: TextKey;
  labelValues?: TextValues;
  note?: TextKey;
  loading?: boolean;
  /** Where the file is stored that is there already. */
  fileUri?: string;
  /** Told a file that isn't too large. */
  onChooseFile: (file: ChosenFile) => void;
  onRemoveFile: () => void;
}

const texts = 'account_activity_detail.deposit.upload_receipt';

/** Takes a picture or a PDF as evidence, and shows what is stored. */
export function UploadDocument(props: UploadDocumentProps) {
  const { label, labelValues, note, loading = false, fileUri, onChooseFile, onRemoveFile } = props;
  const sheet = useRef<ActionSheetHandle>(null);
  /** What its owner calls the file. The name in its address is the platform's, and says nothing. */
  const [chosen, setChosen] = useState<string>();
  const [stored, setStored] = useState<{ fileUri?: string; name?: string }>({ fileUri });
  if (stored.fileUri !== fileUri) setStored({ fileUri, name: chosen });
  const onSelectFile = (file: ChosenFile | undefined) => {
    if (!file || !checkSize(file.size)) return;
    setChosen(file.name);
    onChooseFile(file);
  };
  const name = stored.name ?? t(label, labelValues);
  return (
    <View style={styles.frame}>
      <Pressable
        role="button"
        disabled={loading}
        onPress={() => sheet.current?.show()}
        style={({ pressed }) => [styles.row, (pressed || loading) && styles.dimmed]}
      >
        <Images.icUpload width={30} height={30} fill={Colors.mariner} />
        <View style={styles.texts}>
          <Text value={label} i18nParams={labelValues} style={styles.label} />
          {note && <Text value={note} style={styles.note} />}
          {/* Nothing can be submitted without it: a button that stays grey doesn't say why. */}
          {!fileUri && <Text value="validator.required" style={styles.note} />}
        </View>
      </Pressable>
      {fileUri && (
        <View style={styles.file}>
          {Utils.isPdf(fileUri) ? (
            <Images.icInvoice width={60} height={60} fill={Colors.mariner} />
          ) : (
            <Image source={fileUri} accessibilityLabel={name} resizeMode="cover" style={styles.picture} />
          )}
          {stored.name && (
            <Text originalValue={stored.name} numberOfLines={1} ellipsizeMode="middle" style={styles.name} />
          )}
          <Pressable
            role="button"
            aria-label={`${t('common.button.delete')}: ${name}`}
            disabled={loading}
            onPress={onRemoveFile}
            style={({ pressed }) => [styles.remove, pressed && styles.dimmed]}
          >
            <Images.icCancel width={14} height={14} fill={Colors.persianRed} />
          </Pressable>
        </View>
      )}
      <ActionSheet
        ref={sheet}
        buttons={[
          { title: `${texts}.image`, onPress: async () => onSelectFile(await chooseImage()) },
          { title: `${texts}.file`, onPress: () => chooseDocument(onSelectFile) },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginTop: 20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    minHeight: 60,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.silver3,
  },
  dimmed: { opacity: 0.6 },
  texts: { flex: 1 },
  label: { fontFamily: fontFamily.primary.medium, lineHeight: 20 },
  note: { fontSize: 11, lineHeight: 15, color: Colors.doveGray2 },
  file: {
    alignSelf: 'center',
    alignItems: 'center',
    gap: 6,
    minWidth: 100,
    minHeight: 50,
    maxWidth: '80%',
    marginTop: 10,
    paddingVertical: 12,
    paddingHorizontal: 34,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.dreltmercury,
  },
  picture: { width: 60, height: 60, borderRadius: 4 },
  name: { fontSize: 12, lineHeight: 17, color: Colors.doveGray2 },
  remove: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
