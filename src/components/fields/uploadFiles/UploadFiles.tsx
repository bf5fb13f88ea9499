import { type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { type TextValues, tText } from '../../../i18n';
import { imagePicker, type PickResult } from '../../../platform/imagePicker';
import { permissions } from '../../../platform/permissions';
import { setAlert } from '../../../store';
import { Colors, fontFamily, GlobalStyle } from '../../../theme';
import { Text } from '../../display/text';
import { ActionSheet, type ActionSheetHandle } from '../../sheets/actionSheet';
import { checkSize, type PickedFile, toFile } from '../filePickers';

interface UploadFilesProps {
  /** Text keys, or texts. */
  title?: string;
  titleValues?: TextValues;
  note?: string;
  onChange?: (file: PickedFile) => void;
  /** Shows that a file is required. */
  error?: unknown;
  /** Takes the place of the row. */
  component?: ReactNode;
  loading?: boolean;
}

type Kind = 'camera' | 'photos';

/** The picker could not open: asks for the permission, or leads to where it can be given. */
async function askPermission(kind: Kind) {
  try {
    const state = await permissions.check(kind);
    if (state === 'denied') await permissions.request(kind);
    if (state !== 'blocked') return;
    const text = kind === 'camera' ? 'upload_files.permission_camera' : 'upload_files.permission_photo';
    const buttons = [
      { text: 'common.button.cancel', style: 'cancel' as const },
      { text: 'upload_files.btn_go_setting', onPress: () => void permissions.openSettings() },
    ];
    setAlert('', text, buttons);
  } catch {
    // The picked file stays what it was.
  }
}

/** Takes a photo, or one from the library, into a form. */
export function UploadFiles(props: UploadFilesProps) {
  const { title, titleValues, note, onChange, error, component, loading = false } = props;
  const sheet = useRef<ActionSheetHandle>(null);
  const [fileName, setFileName] = useState<string>();
  const [shown, setShown] = useState({ error, isMissing: Boolean(error) });
  if (shown.error !== error) setShown({ error, isMissing: Boolean(error) });

  const accept = async (kind: Kind, picking: Promise<PickResult>) => {
    const result = await picking;
    if ('failed' in result) await askPermission(kind);
    if (!('asset' in result)) return;
    if (kind === 'photos' && !checkSize(result.asset.fileSize)) return;
    const picked = toFile(result.asset);
    // A browser's address of a picture doesn't hold its name.
    const isNamed = !/^(blob|data):/.test(picked.uri);
    setFileName(result.asset.fileName ?? (isNamed ? picked.uri.split('/').pop() : picked.name));
    setShown({ error, isMissing: false });
    onChange?.(picked);
  };
  const buttons = [
    { title: 'upload_files.take_photo', onPress: () => void accept('camera', imagePicker.camera()) },
    { title: 'upload_files.choose_image', onPress: () => void accept('photos', imagePicker.library()) },
  ];

  return (
    <View>
      <Pressable
        role="button"
        aria-label={tText(title, titleValues) || undefined}
        disabled={loading}
        onPress={() => sheet.current?.show()}
        style={({ pressed }) => (pressed || loading) && styles.dimmed}
      >
        {component ?? (
          <View style={[styles.box, shown.isMissing && styles.wrong]}>
            <Images.icUpload width={24} height={24} fill={Colors.mariner} />
            <View style={styles.texts}>
              {fileName ? (
                <Text originalValue={fileName} numberOfLines={1} ellipsizeMode="middle" style={styles.title} />
              ) : (
                <>
                  <Text value={title} i18nParams={titleValues} style={styles.title} />
                  {Boolean(note) && <Text value={note} style={styles.note} />}
                </>
              )}
            </View>
          </View>
        )}
      </Pressable>
      {shown.isMissing && <Text role="alert" value="validator.required" style={GlobalStyle.common.textError} />}
      <ActionSheet ref={sheet} buttons={buttons} />
    </View>
  );
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.6 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: Colors.gray90,
    borderRadius: 10,
  },
  wrong: { borderColor: Colors.persianRed },
  texts: { flex: 1, marginLeft: 15 },
  title: { fontFamily: fontFamily.primary.medium, lineHeight: 20 },
  note: { fontSize: 12, lineHeight: 16, color: Colors.fuscousGray },
});
