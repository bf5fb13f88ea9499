import { type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GiftBoxServices, useOrder } from '../../../api';
import { Images } from '../../../assets/images';
import { BottomSheetModal, FilledButton, HeaderModalTitle, OutlinedTextField, Text } from '../../../components';
import { useTimer } from '../../../components/pages/hooks';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { passes, tellFailedOrder } from '../../../features';
import { t } from '../../../i18n';
import { deleteAlert, setAlert, store, tellDone, tellPlainly, useProfile } from '../../../store';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { remindTomorrow } from './remind';

const most = 100;
const dailyLimit = -1093;

interface InputWishProps {
  /** What opens the sheet. */
  missionComponent: ReactNode;
  label: string;
  disabled?: boolean;
}

/** The last look at a wish: two buttons, one of which counts. */
function Confirmation({ message, onDone }: { message: string; onDone: (isConfirmed: boolean) => void }) {
  const profile = useProfile();
  return (
    <View style={styles.confirm}>
      <Text
        role="heading"
        value="gift_box.chat.spam_hi"
        i18nParams={{ user_name: Utils.getUserName(profile) }}
        style={styles.hi}
      />
      <Text value="gift_box.chat.spam_desc" style={styles.text} />
      <Text originalValue={message} style={styles.wish} />
      <Text value="gift_box.chat.spam_note" style={styles.note} />
      <View style={styles.buttons}>
        <FilledButton
          title="common.button.redo"
          btnType="secondary"
          onPress={() => onDone(false)}
          style={styles.button}
        />
        <FilledButton title="common.button.confirm" onPress={() => onDone(true)} style={styles.button} />
      </View>
    </View>
  );
}

/** A birthday wish, which earns a spin a day. It stays until it has been sent. */
export function InputWish({ missionComponent, label, disabled = false }: InputWishProps) {
  const [message, setMessage] = useState('');
  const [isMissing, setMissing] = useState(false);
  const sheet = useRef<BottomSheetModalHandle>(null);
  const [isFocused, setFocused] = useState(false);
  const timer = useTimer();
  const { busy, send } = useOrder();

  const open = () => {
    if (!passes(['reward'])) return;
    sheet.current?.open();
    setFocused(false);
    timer.start(() => setFocused(true), 300);
  };
  const post = () =>
    send(GiftBoxServices.wish(message.trim()), (outcome) => {
      if (outcome.result === 'done') {
        tellDone();
        setMessage('');
        void remindTomorrow();
        return;
      }
      if (outcome.result === 'unknown') return tellFailedOrder(outcome);
      const isLimit = Number(Utils.getErrorResponseCode(outcome.error)) === dailyLimit;
      tellPlainly(isLimit ? outcome.message : 'gift_box.chat.wishes_turn_enough');
    });
  const confirm = () => {
    if (!message.trim()) return setMissing(true);
    sheet.current?.close();
  };
  const ask = () => {
    const onDone = (isConfirmed: boolean) => {
      store.dispatch(deleteAlert());
      if (isConfirmed) void post();
    };
    setAlert('', <Confirmation message={message.trim()} onDone={onDone} />, [], false, 'info', true);
  };
  const isSending = useRef(false);

  return (
    <>
      <Pressable
        role="button"
        aria-label={label}
        disabled={disabled || busy}
        onPress={open}
        style={({ pressed }) => pressed && styles.pressed}
      >
        {missionComponent}
      </Pressable>
      <BottomSheetModal
        ref={sheet}
        onCLose={() => {
          if (isSending.current) ask();
          isSending.current = false;
        }}
      >
        <HeaderModalTitle theme="light" title="gift_box.chat.modal_title" badgeTitle="gift_box.mission.title" />
        <View style={styles.body}>
          <View style={styles.heading}>
            <Text value="gift_box.chat.rest" i18nParams={{ count: most - message.length }} style={styles.rest} />
          </View>
          <OutlinedTextField
            label="gift_box.chat.title_input_text"
            focus={isFocused}
            placeholder={t('gift_box.chat.input_placeholder_wish')}
            value={message}
            onChange={setMessage}
            maxLength={most}
            multiline
            numberOfLines={3}
            isError={isMissing && !message.trim()}
            errorMessage={t('validator.required')}
          />
          <FilledButton
            title="gift_box.chat.btn_send"
            icon={<Images.icSend width={18} height={18} fill={Colors.white} />}
            onPress={() => {
              isSending.current = Boolean(message.trim());
              confirm();
            }}
          />
        </View>
      </BottomSheetModal>
    </>
  );
}

const { bold, semiBold } = fontFamily.primary;

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  body: { rowGap: 12, paddingHorizontal: MainHorizontal, paddingTop: 16 },
  heading: { alignItems: 'flex-end' },
  rest: { fontSize: 12, lineHeight: 17, color: '#6B6F7E' },
  confirm: { rowGap: 10 },
  hi: { textAlign: 'center', fontFamily: bold, fontSize: 18, lineHeight: 24 },
  text: { textAlign: 'center', lineHeight: 20 },
  wish: {
    padding: 12,
    textAlign: 'center',
    fontFamily: semiBold,
    lineHeight: 21,
    borderRadius: 12,
    backgroundColor: '#F0F1F5',
  },
  note: { textAlign: 'center', fontSize: 12, lineHeight: 17, color: '#5A6072' },
  buttons: { flexDirection: 'row', columnGap: 10, marginTop: 6 },
  button: { flex: 1 },
});
