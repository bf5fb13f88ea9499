import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { documentIcons } from '../parts/documentIcons';
import { Reason } from '../parts/Reason';
import type { DocumentSlot } from '../tables';

interface SubmitKYCDocumentUploadProps {
  v: DocumentSlot;
  navigateDocument: () => void;
  isDone?: boolean;
  /** It was sent back, or is missing. */
  isError?: boolean;
  /** Why, as it shall be read. */
  errorMessage?: string;
}

/** A document that is wanted: how it stands, and the way to hand it in. */
export function SubmitKYCDocumentUpload(props: SubmitKYCDocumentUploadProps) {
  const { v, navigateDocument, isDone = false, isError = false } = props;
  // Not everything that is sent back is given a reason.
  const errorMessage = props.errorMessage || t('validator.required');
  const Icon = documentIcons[v.icon];
  const Sign = isError ? Images.icClose : Images.icCheck;
  const state = isError ? errorMessage : isDone && t('common.button.done');
  return (
    <View style={styles.frame}>
      <Pressable
        role="button"
        aria-label={[t(v.label), state].filter(Boolean).join(', ')}
        onPress={navigateDocument}
        style={({ pressed }) => [styles.row, isError && styles.wrong, pressed && styles.pressed]}
      >
        <Icon width={26} height={26} fill={Colors.fuscousGray} />
        <Text value={v.label} style={[styles.label, isError && styles.wrongText]} />
        {state ? (
          <View style={[styles.mark, isError && styles.cross]}>
            <Sign width={12} height={12} fill={Colors.white} />
          </View>
        ) : (
          <Images.icArrowRight width={14} height={14} fill={Colors.gray90} />
        )}
      </Pressable>
      {isError && <Reason text={errorMessage} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginBottom: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 55,
    paddingHorizontal: 15,
    paddingVertical: 8,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.dreltmercury,
    backgroundColor: Colors.white,
  },
  wrong: { borderColor: Colors.persianRed },
  pressed: { opacity: 0.6 },
  label: { flex: 1, fontFamily: fontFamily.primary.medium, lineHeight: 19 },
  wrongText: { color: Colors.persianRed },
  mark: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.greenHaze,
  },
  cross: { backgroundColor: Colors.persianRed },
});
