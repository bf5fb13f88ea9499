/*
 * Shows one document slot and lets the customer fill it from the camera, the photo library or,
 * where allowed, a file. All three pickers hand their result to `upload`, which previews it
 * immediately, sends it, and sets the mark by the outcome. Success is logged and clears this slot
 * from the cached reasons of refusal; failure is counted. The route's parameters supply only the
 * starting picture and mark, after which local state takes over.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { AuthServices, type ChosenFile, uploadOrder, useOrder } from '../../../api';
import { Images } from '../../../assets/images';
import { ActivityIndicator, FilledButton, HorizontalHeader, Image, Link, Text, Wrapper } from '../../../components';
import { chooseDocument, pickImageAsync, takePictureAsync } from '../../../components/fields/filePickers';
import type { ScreenProps } from '../../../components/pages/screen';
import { type TextKey, t } from '../../../i18n';
import { USER_ACTIONS } from '../../../tables';
import { Colors, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { type LogActivity, logUserActivities as logOwn } from '../activity';
import { documentIcons } from '../parts/documentIcons';
import { type Rejection, updateErrors } from '../rejections';
import type { KeptDocument } from '../rules';
import type { DocumentSlot } from '../tables';
import { countFailure } from '../wizard/steps';
import { Instructions } from './Instructions';
import { SubmitKYCUploadDocumentStyle as styles } from './SubmitKYCUploadDocumentStyle';

/**
 * The variant with a title yields the heading above the instructions. A proof of address has none,
 * because its instructions bring their own.
 */
export interface UploadDocumentParams extends DocumentSlot {
  /** The kind of document that this is a side of. */
  documentType: { title: TextKey } | { type: 'proof_of_address' };
  /** What the platform has already. */
  documentUploaded?: KeptDocument;
  /** Why that was sent back. */
  isError?: Rejection;
  /** Files are taken as well as photos. */
  isDocument?: boolean;
  /** A function is lost when the application is opened anew on this page. */
  logUserActivities?: LogActivity;
}

const action = USER_ACTIONS.ME_PROFILE.kycUpdateProfileInfo;
const selfie = 'selfie';
/** In a browser a page can be wider than any document. */
const widest = 440;
/** What the texts and the first button need, so that a low window shows it. */
const below = 300;

/**
 * Whether `name` is there decides the preview: with it a file icon and the name are drawn, without
 * it `uri` is drawn as a picture.
 */
interface Shown {
  uri: string;
  /** Of a file that is no picture. */
  name?: string;
}
/**
 * A given type is asked before the address. For a stored document only the URL is known, so both
 * the name and the PDF check come from that.
 */
const shownOf = (uri: string, name = Utils.fileNameOf(uri), type = ''): Shown =>
  Utils.isPdf(type || uri) ? { uri, name } : { uri };

/** Takes one picture or paper that proves something, and hands it in at once. */
export function SubmitKYCUploadDocument({ navigation, route }: ScreenProps<UploadDocumentParams>) {
  const { key, label, icon, documentType, documentUploaded, isError, isDocument = false } = route.params;
  const { logUserActivities } = route.params;
  // Read on the first render only; later changes to the parameters don't replace what the customer
  // has just taken.
  const [shown, setShown] = useState(documentUploaded?.URL ? shownOf(documentUploaded.URL) : undefined);
  // A refusal counts only together with a document: without one the mark stays 'none', even if
  // `isError` is set.
  const [mark, setMark] = useState<'none' | 'good' | 'bad'>(documentUploaded ? (isError ? 'bad' : 'good') : 'none');
  const { busy, send } = useOrder();
  const window = useWindowDimensions();
  const isSelfie = key === selfie;
  // Height divided by width: a selfie is upright, anything else lies flat.
  const [proportion, margins] = isSelfie ? [4 / 3, 4] : [0.75, 2];
  // The smallest of three limits wins. The second keeps the longer side within 440: a selfie gets
  // at most 330 by 440, a document 440 by 330. The third fits the height: in a window 700 high,
  // 400 are left, so a selfie is at most 300 wide. Below a height of 500 the picture still counts
  // on 200, and the page grows past the window instead.
  const width = Math.min(
    window.width - margins * MainHorizontal,
    widest / Math.max(proportion, 1),
    Math.max(window.height - below, 200) / proportion,
  );

  const upload = (file: ChosenFile & { base64?: string }) => {
    // The preview changes before anything is sent, so a failed upload leaves the new picture in
    // view under a 'bad' mark.
    setShown(shownOf(file.uri, file.name, file.type));
    // The slot's key goes with the file to say which document it is. The callback may run after
    // the customer has left the page, which is why it ends by checking the focus; an error in
    // fetching the profile there is swallowed.
    void send(uploadOrder(file, key), async (outcome) => {
      setMark(outcome.result === 'done' ? 'good' : 'bad');
      if (outcome.result === 'done') {
        const { answer } = outcome;
        // An answer that is no object, such as a string, is replaced, since spreading it would log
        // its single characters. Null passes the check but spreads to nothing.
        const told = typeof answer === 'object' ? answer : {};
        const log = typeof logUserActivities === 'function' ? logUserActivities : logOwn;
        // `isComplete` comes after the spread so that the answer can't override it.
        log({ data: { ...told, isComplete: true }, action });
        // Only after success, so a failed attempt leaves the refusal standing. Under E001 a new
        // 'driver_license_front' leaves the other four documents marked.
        updateErrors(key);
      } else countFailure(outcome.error, action);
      // Whoever has left already has seen their documents without this one.
      if (!navigation.isFocused()) await AuthServices.getUserProfile().catch(() => undefined);
    });
  };

  const Icon = documentIcons[icon];
  // 'none' would give the cross too, but the badge is drawn only while busy or once there is a
  // mark.
  const Mark = mark === 'good' ? Images.icCheck : Images.icClose;
  const cameraType = isSelfie ? 'front' : 'back';
  const texts = isSelfie ? 'kyc.selfie' : 'kyc.document';
  // `busy` disables every button that picks or finishes, so no second upload starts from here
  // during the first. The name is compared with undefined, so that a file with an empty name still
  // gets the icon and isn't drawn as a picture.
  return (
    <Wrapper bgImage={null} mode="modal">
      <HorizontalHeader mode="modal" containerStyle={styles.header} />
      <View style={styles.page}>
        <View style={{ width, height: width * proportion }}>
          <View
            accessible={Boolean(shown)}
            aria-hidden={!shown}
            role="img"
            aria-label={[t(label), shown?.name].filter(Boolean).join(', ')}
            style={styles.frame}
          >
            {shown?.name !== undefined ? (
              <>
                <Images.imgFile width={90} height={90} />
                <Text originalValue={shown.name} numberOfLines={2} style={styles.fileName} />
              </>
            ) : shown ? (
              <Image source={shown.uri} resizeMode="contain" style={styles.picture} />
            ) : (
              <Icon width={150} height={150} fill={Colors.gray} />
            )}
            {busy && <View style={styles.veil} />}
          </View>
          {(busy || mark !== 'none') && (
            <View
              accessibilityLiveRegion="polite"
              style={[styles.mark, !busy && (mark === 'good' ? styles.good : styles.bad)]}
            >
              {busy ? (
                <ActivityIndicator color={Colors.mariner} />
              ) : (
                <Mark width={22} height={22} fill={Colors.white} />
              )}
            </View>
          )}
        </View>
        <Instructions
          of={key}
          title={
            'title' in documentType
              ? t('kyc.side_of_document', { side: t(label), document: t(documentType.title) })
              : undefined
          }
        />
        <View style={styles.actions}>
          <FilledButton
            title={shown ? `${texts}.btn_retake` : `${texts}.btn_open_camera`}
            disabled={busy}
            onPress={() => void takePictureAsync(upload, { cameraType })}
          />
          {!isSelfie && (
            <View style={styles.links}>
              <Link
                text={shown ? 'kyc.document.btn_re_upload_photo' : 'kyc.document.btn_choose_photo'}
                disabled={busy}
                onPress={() => void pickImageAsync(upload)}
              />
              {isDocument && (
                <>
                  <Text value="kyc.document.or" style={styles.or} />
                  <Link
                    text={shown ? 'kyc.document.btn_re_upload' : 'kyc.document.btn_upload'}
                    disabled={busy}
                    onPress={() => void chooseDocument(upload)}
                  />
                </>
              )}
            </View>
          )}
          {shown && (
            <FilledButton
              btnType="success"
              title="common.button.done"
              disabled={busy}
              onPress={() => navigation.goBack()}
            />
          )}
        </View>
      </View>
    </Wrapper>
  );
}
