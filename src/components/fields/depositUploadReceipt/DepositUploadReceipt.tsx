/*
 * Offers an action sheet with two ways to a file, a picture or a document, and hands the result to
 * `onChooseFile`. The file itself is held by the host: the preview shows whatever comes back as
 * `currentFile`, and taking it away means calling `onChooseFile` with nothing.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { ChosenFile } from '../../../api';
import { Images } from '../../../assets/images';
import { t } from '../../../i18n';
import { Colors } from '../../../theme';
import { btnInks, FilledButton } from '../../buttons/filledButton';
import { Image } from '../../display/image';
import { Text } from '../../display/text';
import { ActionSheet, type ActionSheetHandle } from '../../sheets/actionSheet';
import { checkSize, chooseDocument, chooseImage } from '../filePickers';

interface DepositUploadReceiptProps {
  /** Told the chosen file; nothing when it is taken away. */
  onChooseFile: (file?: ChosenFile) => unknown;
  /**
   * Its `type` decides the preview: one that contains "image" is drawn from its `uri`, any other
   * gets the invoice icon.
   */
  currentFile?: ChosenFile;
  /**
   * Hides only the cross; the button above still lets another file be chosen in place of this one.
   */
  showRemove?: boolean;
  loading?: boolean;
}

/** A browser's address of a file doesn't hold its name. */
const nameOf = ({ uri, name }: ChosenFile) => (/^(blob|data):/.test(uri) ? name : uri.split('/').at(-1));

/** Takes a picture or a PDF for its host, and shows it. */
export function DepositUploadReceipt(props: DepositUploadReceiptProps) {
  const { onChooseFile, currentFile, showRemove = true, loading = false } = props;
  // The sheet opens and closes by itself; the button only calls `show` on this handle.
  const sheet = useRef<ActionSheetHandle>(null);
  // `chooseImage` returns its file, so the check and the report happen here, while
  // `chooseDocument` is given `onChooseFile` and calls it itself.
  const takeImage = async () => {
    const image = await chooseImage();
    // Nothing is passed on when no picture was picked. One over the limit stops here too, and
    // `checkSize` has then already told the customer why.
    if (image && checkSize(image.size)) onChooseFile(image);
  };
  // The start of the text keys for the sheet: its buttons add `.image` and `.file`.
  const texts = 'account_activity_detail.deposit.upload_receipt';
  return (
    <View>
      <FilledButton
        btnType="secondary"
        title="common.button.upload_receipt"
        icon={<Images.icUpload width={18} height={18} fill={btnInks.secondary} />}
        loading={loading}
        onPress={() => sheet.current?.show()}
        style={styles.button}
      />
      {currentFile && (
        <View style={styles.preview}>
          {currentFile.type.includes('image') ? (
            <Image source={{ uri: currentFile.uri }} style={styles.picture} />
          ) : (
            <Images.icInvoice width={60} height={60} fill={Colors.mariner} />
          )}
          <Text originalValue={nameOf(currentFile)} numberOfLines={1} ellipsizeMode="middle" style={styles.name} />
          {showRemove && (
            <Pressable
              role="button"
              aria-label={t('common.button.delete')}
              onPress={() => onChooseFile()}
              style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
            >
              <Images.icClose width={12} height={12} fill={Colors.doveGray2} />
            </Pressable>
          )}
        </View>
      )}
      <ActionSheet
        ref={sheet}
        buttons={[
          { title: `${texts}.image`, onPress: takeImage },
          { title: `${texts}.file`, onPress: () => chooseDocument(onChooseFile) },
        ]}
      />
    </View>
  );
}

/**
 * The cross is 12 wide but its place to press 44, laid over the corner of the preview so that it
 * moves neither picture nor name.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'center', width: 'auto', maxWidth: '60%' },
  preview: {
    alignItems: 'center',
    marginTop: 15,
    padding: 15,
    borderWidth: 1,
    borderColor: Colors.gray90,
    borderRadius: 10,
  },
  picture: { width: 60, height: 60, borderRadius: 6 },
  name: { maxWidth: '80%', marginTop: 8, fontSize: 13, lineHeight: 18 },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
});
