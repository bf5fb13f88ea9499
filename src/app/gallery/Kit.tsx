import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Images } from '../../assets/images';
import {
  Alert,
  Body,
  BottomSheetModal,
  FilledButton,
  HorizontalHeader,
  Link,
  ListEmpty,
  NumberField,
  OutlinedTextField,
  Text,
  TextField,
  VerticalHeader,
  Wrapper,
} from '../../components';
import type { BottomSheetModalHandle } from '../../components/bottomSheetModal';
import { Field, Form, setAlert, store } from '../../store';
import { Colors, fontFamily } from '../../theme';

function Group({ name, isDark = false, children }: { name: string; isDark?: boolean; children: ReactNode }) {
  return (
    <View style={[styles.group, isDark && styles.dark]}>
      <Text originalValue={name} style={[styles.name, isDark && styles.light]} />
      {children}
    </View>
  );
}

function Fields({ theme }: { theme?: 'dark' }) {
  return (
    <Form
      name={`gallery ${theme}`}
      touchOnChange
      initialValues={{ name: 'Ada Lovelace', amount: '1,234.5', wrong: '' }}
    >
      <Field name="name" component={OutlinedTextField} label="sign_in.email" theme={theme} />
      <Field name="empty" component={OutlinedTextField} label="Empty field" title="A hint under it" theme={theme} />
      <Field name="amount" component={NumberField} label="common.amount" decimal={2} theme={theme} />
      <OutlinedTextField label="Password" value="secret" secureTextEntry theme={theme} />
      <OutlinedTextField
        label="With an error"
        value="12"
        isError
        errorMessage="You can lend at most $1,000,000."
        theme={theme}
      />
      <OutlinedTextField label="Disabled" value="Can't be changed" disabled theme={theme} />
      <OutlinedTextField label="Fetching" value="0.5" loading theme={theme} />
    </Form>
  );
}

function Sheets() {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const dark = useRef<BottomSheetModalHandle>(null);
  const raise = (status: 'success' | 'fail' | 'info', count: number) => () =>
    store.dispatch(
      setAlert(
        'Withdraw $120.00?',
        'The money arrives in your bank account within two working days.',
        [
          { text: 'common.button.cancel', style: 'cancel' as const },
          { text: 'common.button.confirm', onPress: raise('success', 1) },
          { text: 'common.button.delete', style: 'destructive' as const },
        ].slice(0, count),
        true,
        status,
      ),
    );
  return (
    <>
      <FilledButton title="Sheet" onPress={() => sheet.current?.open()} />
      <FilledButton title="Dark sheet" btnType="secondary" onPress={() => dark.current?.open()} />
      <FilledButton title="Alert" onPress={raise('info', 2)} />
      <FilledButton title="Failure" btnType="danger" onPress={raise('fail', 3)} />
      <BottomSheetModal ref={sheet} isHeader titleHeader="Edit your limit">
        <View style={styles.inside}>
          <Text value="A sheet keeps its content above the keyboard." />
          <OutlinedTextField label="Limit" value="" />
          <FilledButton title="Alert over the sheet" onPress={raise('info', 1)} />
          <FilledButton title="common.button.save" onPress={() => sheet.current?.close()} />
        </View>
      </BottomSheetModal>
      <BottomSheetModal ref={dark} isHeader titleHeader="A dark sheet" theme="dark">
        <View style={styles.inside}>
          <OutlinedTextField label="Limit" value="" theme="dark" />
        </View>
      </BottomSheetModal>
    </>
  );
}

/** Every piece of the kit in its states. */
export default function Kit() {
  return (
    <View>
      <Group name="Buttons">
        <FilledButton title="common.button.confirm" />
        <FilledButton title="common.button.cancel" btnType="secondary" />
        <FilledButton title="common.button.delete" btnType="danger" />
        <FilledButton title="common.button.review" btnType="success" />
        <FilledButton title="common.button.confirm" disabled />
        <FilledButton title="common.button.confirm" loading />
        <FilledButton title="A title that is a good deal longer than the button is wide, as some are" />
        <FilledButton
          title="common.button.share"
          icon={<Images.icUpload width={18} height={18} fill={Colors.white} />}
        />
        <Link text="common.enabled_user_confirmation" />
      </Group>
      <Group name="Fields">
        <Fields />
      </Group>
      <Group name="Fields on dark" isDark>
        <Fields theme="dark" />
        <TextField label="sign_in.email" value="" />
        <TextField label="sign_in.email" value="ada@example.com" />
        <TextField
          label="sign_in.password"
          value="secret"
          secureTextEntry
          meta={{ touched: true, error: 'validator.required' }}
        />
      </Group>
      <Group name="Sheets and alerts">
        <Sheets />
      </Group>
      <Group name="Nothing there">
        <ListEmpty image={<Images.imgListEmpty />} description="account_activity.empty" />
      </Group>
      <View style={styles.screen}>
        <Wrapper theme="dark" onRefresh={() => new Promise((resolve) => setTimeout(resolve, 1500))}>
          <HorizontalHeader title="common.history" subTitle="One line below" />
          <Body>
            <Text value="common.no_data" />
          </Body>
        </Wrapper>
      </View>
      <View style={styles.screen}>
        <Wrapper bgImage={false}>
          <HorizontalHeader title="common.history" mode="modal" />
        </Wrapper>
      </View>
      <View style={styles.screen}>
        <Wrapper theme="dark" loading>
          <VerticalHeader title="common.history" subtitle="common.no_data" />
        </Wrapper>
      </View>
      <View style={styles.screen}>
        <Wrapper theme="dark" initLoading />
      </View>
      <Alert />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { padding: 20, gap: 12, backgroundColor: Colors.white },
  dark: { backgroundColor: Colors.codGray16 },
  name: { fontFamily: fontFamily.primary.bold, fontSize: 22, marginTop: 12 },
  light: { color: Colors.white },
  inside: { padding: 20, gap: 12 },
  screen: { height: 320, marginTop: 12 },
});
