/*
 * Wraps any content in a button that opens a sheet, where a proof and, if asked for, a picture are
 * handed in for a badge. Both inputs are kept in local state; on pressing the request button they
 * are checked, shaped by badgeRequest and sent as one order. The outcome comes back as a callback:
 * success is announced and passed to the parent, and a refusal becomes a toast. What is missing is
 * kept apart from the inputs, so that it shows only after an attempt.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AchievementServices, useOrder } from '../../../api';
import { INVALID_ARGUMENT } from '../../../api/codes';
import { FilledButton } from '../../../components/buttons/filledButton';
import { Text } from '../../../components/display/text';
import type { PickedFile } from '../../../components/fields/filePickers';
import { OutlinedTextField } from '../../../components/fields/outlinedTextField';
import { UploadFiles } from '../../../components/fields/uploadFiles';
import { HeaderModalTitle } from '../../../components/pages/headerModalTitle';
import { BottomSheetModal, type BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import type { TextValues } from '../../../i18n';
import { device } from '../../../platform/device';
import { setToast, tellDone } from '../../../store';
import { Colors, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';

interface TrustPilotSubmitProps {
  /** What opens the sheet. */
  comp: ReactNode;
  /** Names it where it has no text. */
  label?: string;
  /** Text keys, or texts. */
  requestTitle?: string;
  requestDes?: string;
  requestDesValue?: TextValues;
  requestPlaceholder?: string;
  /** Asks for a picture too. */
  showUploadFile?: boolean;
  /** The request has been taken. */
  onCallback: () => void;
  /** The badge. */
  itemDetail: { Type?: string; [field: string]: unknown };
  /** Where the request comes from. */
  Source?: string;
  /** More fields of the request; they come first. */
  infoSubmit?: Record<string, unknown>;
}

export interface BadgeProof {
  type?: string;
  proof: string;
  source?: string;
  /**
   * Only its name and its base64 text go into the request; without a file the Attachment field is
   * left out altogether.
   */
  file?: PickedFile;
  /**
   * Spread last in badgeRequest, so an ApplyNumber of 2 given here replaces the fixed 1.
   */
  more?: Record<string, unknown>;
}

/** What the platform is sent. A review of the application says in which shop it stands. */
export const badgeRequest = ({ type, proof, source, file, more }: BadgeProof) => ({
  BadgeType: type,
  Proof: type === 'warming_up_review_app' ? `${device.os}_${proof}` : proof,
  ApplyNumber: 1,
  Source: source,
  ...(file && { Attachment: { FileName: file.name, Base64Data: file.base64 } }),
  ...more,
});

/** Opens a sheet in which a proof for a badge is handed in. */
export function TrustPilotSubmit(props: TrustPilotSubmitProps) {
  // A default stands in only for undefined. An empty text that is passed on purpose is kept.
  const { comp, label, requestTitle = 'achievement.request.title', showUploadFile = false, itemDetail } = props;
  const { requestDes = 'achievement.request_des_trustpilot', requestDesValue } = props;
  const { requestPlaceholder = 'https://www.example.com/reviews/your-review' } = props;
  const sheet = useRef<BottomSheetModalHandle>(null);
  const order = useOrder();
  const [proof, setProof] = useState('');
  const [file, setFile] = useState<PickedFile>();
  // At most one of the two is set, because each refusal replaces the whole object. The file entry
  // is an object rather than a flag, so that two refusals in a row differ by identity.
  const [missing, setMissing] = useState<{ file?: object; proof?: boolean }>({});

  const request = async () => {
    // Each refusal is a new one: the row shows it again.
    if (showUploadFile && !file) return setMissing({ file: {} });
    // The text is required only where no picture is asked for. With a picture, an empty proof
    // passes this check and is sent along as it is.
    if (!showUploadFile && !proof) return setMissing({ proof: true });
    // Clears the message of an earlier attempt before the order goes out.
    setMissing({});
    // The type decides the form of the proof: on iOS, "abc" for a review of the application is
    // sent as "ios_abc", and for other types it stays "abc".
    const data = badgeRequest({
      type: itemDetail.Type,
      proof,
      source: props.Source,
      file: showUploadFile ? file : undefined,
      more: props.infoSubmit,
    });
    // A refusal changes neither the proof nor the file, so the user can press again without
    // entering them anew. The button shows order.busy while the order runs.
    await order.send(AchievementServices.handIn(data), (outcome) => {
      if (outcome.result === 'done') {
        tellDone();
        props.onCallback();
        return;
      }
      // This one code is told as a request that is still being reviewed; for other failures the
      // outcome brings its own message.
      const isReviewed = Utils.getErrorResponseCode(outcome.error) === INVALID_ARGUMENT;
      const message = isReviewed ? 'achievement.request.still_reviewed' : outcome.message;
      setToast({ message, duration: 5000, no_send_report: true });
    });
  };

  return (
    <>
      <Pressable
        role="button"
        aria-label={label}
        onPress={() => sheet.current?.open()}
        style={({ pressed }) => pressed && styles.pressed}
      >
        {comp}
      </Pressable>
      <BottomSheetModal ref={sheet}>
        <HeaderModalTitle theme="light" title={requestTitle} badgeTitle="lottery.badge_review_trustpilot.title" />
        <View style={styles.body}>
          <Text value={requestDes} i18nParams={requestDesValue} style={styles.text} />
          <View>
            <OutlinedTextField
              label="achievement.request.proof"
              placeholder={requestPlaceholder}
              value={proof}
              onChange={setProof}
              multiline
              numberOfLines={5}
            />
            {missing.proof && <Text role="alert" value="validator.required" style={styles.error} />}
          </View>
          {showUploadFile && (
            <UploadFiles
              title="achievement.upload_file.title"
              note="achievement.upload_file.note"
              onChange={setFile}
              error={missing.file}
            />
          )}
          <FilledButton title="common.button.request" loading={order.busy} onPress={request} />
        </View>
      </BottomSheetModal>
    </>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  body: { paddingHorizontal: MainHorizontal, paddingTop: 10, gap: 15 },
  text: { lineHeight: 20, color: Colors.doveGray2 },
  error: { fontSize: 12, color: Colors.persianRed },
});
