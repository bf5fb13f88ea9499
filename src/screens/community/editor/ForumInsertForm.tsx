/*
 * Supplies the modal box and the pair of buttons that the forms for links and videos share. The
 * box keeps for itself whether it is open, and its owner opens and closes it through a ref. The
 * insert button submits a form by name, so neither part handles the values typed.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FilledButton, ModalLayer, Text } from '../../../components';
import { OnDark } from '../../../components/pages/wrapper/onDark';
import { Colors, fontFamily } from '../../../theme';

export interface ForumInsertFormHandle {
  open(): void;
  close(): void;
}

interface ForumInsertFormProps {
  ref?: Ref<ForumInsertFormHandle>;
  /** A text key: names the box. */
  label: string;
  children: ReactNode;
}

/** The box in which something is given that goes into the text. */
export function ForumInsertForm({ ref, label, children }: ForumInsertFormProps) {
  const [isOpen, setOpen] = useState(false);
  // Changes visibility alone: whether the typed values stay is up to the form around it.
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close }));
  return (
    <ModalLayer visible={isOpen} label={label} backdropOpacity={1} onBackdropPress={close}>
      <View pointerEvents="box-none" style={styles.place}>
        <View style={styles.box}>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <OnDark value>
              <Text role="heading" value={label} style={styles.title} />
              {children}
            </OnDark>
          </ScrollView>
        </View>
      </View>
    </ModalLayer>
  );
}

interface ButtonsProps {
  /**
   * Has to be the name of the form that holds the fields, or the insert button would submit
   * another.
   */
  form: string;
  onCancel: () => void;
}

export const InsertButtons = ({ form, onCancel }: ButtonsProps) => (
  <View style={styles.buttons}>
    <FilledButton title="common.button.cancel" btnType="secondary" onPress={onCancel} style={styles.button} />
    <FilledButton title="community.insert" submits={form} style={styles.button} />
  </View>
);

/**
 * `place` covers the whole layer to centre the box, but its `box-none` lets touches beside the box
 * through to the backdrop, which closes it. The `maxHeight` keeps a long form within the screen,
 * where it scrolls.
 */
const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'center', padding: 20 },
  box: { maxHeight: '100%', borderRadius: 10, backgroundColor: Colors.modalDark },
  content: { padding: 20 },
  title: { marginBottom: 20, fontFamily: fontFamily.primary.semiBold, fontSize: 18, color: Colors.white },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: { flex: 1 },
});
