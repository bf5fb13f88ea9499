/*
 * Chooses the advice shown for a document by its key: selfies and proofs of address have fixed
 * texts, and anything else gets a heading from the caller with two general points. Small helpers
 * turn lists of text keys into styled lines.
 */
import { View } from 'react-native';
import { Text } from '../../../components';
import type { TextKey } from '../../../i18n';
import { SubmitKYCUploadDocumentStyle as styles } from './SubmitKYCUploadDocumentStyle';

/**
 * Each inner list is a column, and its first entry serves as the React key, so columns must not be
 * empty or start alike.
 */
const papers: TextKey[][] = [
  ['kyc.proof_of_address.desc_2', 'kyc.proof_of_address.desc_3', 'kyc.proof_of_address.desc_4'],
  ['kyc.proof_of_address.desc_5', 'kyc.proof_of_address.desc_6', 'kyc.proof_of_address.desc_7'],
];

/**
 * The text key doubles as the React key, so it may occur only once in a list.
 */
const lines = (keys: TextKey[], style: object) => keys.map((key) => <Text key={key} value={key} style={style} />);
const points = (keys: TextKey[]) => <View style={styles.points}>{lines(keys, styles.point)}</View>;

/** What the picture has to be like. `title` names the document for those that have no text of their own. */
export function Instructions({ of: key, title }: { of: string; title?: string }) {
  if (key === 'selfie') {
    return (
      <View style={styles.texts}>
        <Text value="kyc.selfie.desc_1" style={styles.title} />
        {points(['kyc.selfie.desc_2', 'kyc.selfie.desc_3', 'kyc.selfie.desc_4'])}
      </View>
    );
  }
  if (key === 'proof_of_address') {
    return (
      <View style={styles.texts}>
        <Text value="kyc.proof_of_address.desc_1" style={styles.title} />
        <View style={styles.columns}>
          {papers.map((column) => (
            <View key={column[0]} style={styles.column}>
              {lines(column, styles.paper)}
            </View>
          ))}
        </View>
        <Text value="kyc.proof_of_address.desc_8" style={styles.line} />
      </View>
    );
  }
  // `title` arrives already translated, so it goes in as `originalValue` and not as a text key.
  return (
    <View style={styles.texts}>
      <Text originalValue={title} style={styles.title} />
      {points(['kyc.document.desc_1', 'kyc.document.desc_2'])}
    </View>
  );
}
