/*
 * Lets the customer store, change or remove one wish for offers, given as a lowest rate and a
 * longest term. The page joins two sources: the permission for notifications, checked at the start
 * and on each return, and the stored record from useLoad. The switch is on when both allow it, and
 * then the form is shown. Saving and removing each ask first, send an order, report the outcome
 * and reload the record, so that the page ends with what is stored.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSettled, type Order, type OrderOutcome, SettingServices, useLoad, useOrder } from '../../../api';
import { Images } from '../../../assets/images';
import {
  askYes,
  FilledButton,
  HorizontalHeader,
  LoadFailed,
  NumberField,
  Text,
  Toggle,
  Wrapper,
} from '../../../components';
import { useReturn } from '../../../components/pages/hooks';
import { tellFailedOrder } from '../../../features';
import { t } from '../../../i18n';
import { permissions } from '../../../platform/permissions';
import { Field, Form, type FormName, tellDone, tellPlainly, useFormValid, useFormValues } from '../../../store';
import { Colors, fontFamily, GlobalStyle, MainHorizontal } from '../../../theme';
import { type BuyAlertValues, bodyOf, isRate, isStored, isTerm, rateLimits, termLimits, valuesOf } from './buyAlert';

const form: FormName<BuyAlertValues> = 'FORM_SETTING_2ND_MARKET';
const group = 'setting.secondary_market';

/** Whether the phone shows notifications of ours. */
const isAllowed = async () => (await permissions.check('notifications').catch(() => 'denied')) === 'granted';

/** Tells the customer of offers of the secondary market that suit them. */
export function Setting2ndMarket() {
  const alert = useLoad('buy-alert', SettingServices.getBuyAlert);
  const { data: record, reload } = alert;
  const { busy, send } = useOrder();
  const isValid = useFormValid(form);
  // True when the form holds what is already stored; the confirm button is then disabled, as there
  // is nothing to save.
  const isKnown = isStored(useFormValues(form), record);
  // Undefined until the first check has answered, and the page shows as loading until then.
  const [isPermitted, setPermitted] = useState<boolean>();
  /** What the switch was moved to; until then it shows whether a wish is stored. */
  const [choice, setChoice] = useState<boolean>();

  /** A refused switch is drawn anew, as it was. */
  const [refusals, setRefusals] = useState(0);

  useEffect(() => void isAllowed().then(setPermitted), []);
  // The permission can change while the customer is in the phone's settings, so it is checked
  // again on return.
  useReturn(async () => {
    const isNow = await isAllowed();
    // Just a changed permission moves the switch. Someone who was sent to the settings and allowed
    // notifications comes back to a switch that is on and an open form, even with no wish stored.
    // An unchanged permission leaves the present choice alone.
    if (isNow !== isPermitted) setChoice(isNow);
    setPermitted(isNow);
  });

  // Without permission it is off, whatever is stored. With it, a choice of false wins over an
  // existing record, and an undefined choice falls back to whether there is a record.
  const isOn = Boolean(isPermitted && (choice ?? record));

  /** An accepted wish comes back as it was stored. */
  const tell = (outcome: OrderOutcome<unknown>, isEmpty: boolean) => {
    // Refused and unanswered orders are both told by tellFailedOrder. A 'done' with an empty
    // answer means that no wish came back, so it is told as a failure.
    if (outcome.result !== 'done') return tellFailedOrder(outcome);
    return isEmpty ? tellPlainly(`${group}.failed`) : tellDone();
  };

  const save = async (values: BuyAlertValues) => {
    const body = bodyOf(values);
    // The question repeats the values as they will be sent, taken from body and not from the raw
    // fields. An empty or zero term reads as "any term".
    const isSure = await askYes({
      des: t(record ? `${group}.des_confirm_update` : `${group}.des_confirm_add`, {
        min_rate: body.min_rate,
        max_term: body.max_term || t(`${group}.any_term`),
      }),
    });
    if (!isSure) return;
    // The record's id goes along when there is one; without a record it is undefined.
    await send(SettingServices.saveBuyAlert(body, record?.id), async (outcome) => {
      tell(outcome, outcome.result === 'done' && !outcome.answer);
      // Reloads whatever the outcome, because an order without an answer may still have been
      // carried out.
      await reload();
    });
  };

  // The order comes ready made from flip and isn't sent before the customer has agreed. Removing
  // brings no wish back, so an empty answer is no failure here.
  const remove = async (order: Order) => {
    if (await askYes({ des: `${group}.des_message_remove`, isGrave: true })) {
      await send(order, async (outcome) => {
        tell(outcome, false);
        await reload();
      });
    }
    // It shows what is stored: nothing any more, or the wish that is still there.
    setChoice(undefined);
  };

  // Handles a move of the switch. Switching on sends nothing and just opens the form; switching
  // off with a stored wish starts its removal.
  const flip = (next: boolean) => {
    if (!isPermitted) {
      // The value stays false here, so nothing would tell the switch to move back. The count is
      // its key, and a new key makes React build it afresh in the off position.
      setRefusals((count) => count + 1);
      void permissions.openSettings();
      return;
    }
    setChoice(next);
    // With no record there is nothing to remove: the switch goes off and the form closes without a
    // question.
    if (!next && record) void remove(SettingServices.removeBuyAlert(record.id));
  };

  // Both the permission and the record have to be known, or the switch could first appear off and
  // then jump on.
  const isReady = isPermitted !== undefined && isSettled(alert);
  return (
    <Wrapper bgImage={null} loading={busy || !isReady}>
      <HorizontalHeader title={`${group}.title`} containerStyle={GlobalStyle.common.headerBorderBottom} />
      {isReady && alert.failed && <LoadFailed onRetry={() => void reload()} />}
      {isReady && !alert.failed && (
        <>
          <Toggle
            key={refusals}
            label={`${group}.receive_notify`}
            value={isOn}
            onValueChange={flip}
            labelStyle={styles.label}
            style={styles.band}
          />
          <Text
            value={record && isPermitted ? `${group}.description_enable` : `${group}.description_disable`}
            style={styles.description}
          />
          {isOn && (
            <Form name={form} initialValues={valuesOf(record)} touchOnChange onSubmit={save}>
              <View style={styles.form}>
                <Field
                  form={form}
                  name="min_rate"
                  component={NumberField}
                  decimal={2}
                  label={`${group}.min_rate`}
                  validate={isRate}
                  errorValues={rateLimits}
                />
                <Field
                  form={form}
                  name="max_term"
                  component={NumberField}
                  decimal={2}
                  label={`${group}.max_term_label`}
                  validate={isTerm}
                  errorValues={termLimits}
                />
                <FilledButton
                  title="common.button.confirm"
                  submits={form}
                  icon={<Images.icArrowTopRight width={14} height={14} fill={Colors.white} />}
                  disabled={!isValid || isKnown || busy}
                  style={styles.button}
                />
              </View>
            </Form>
          )}
        </>
      )}
    </Wrapper>
  );
}

/**
 * The band and the form pad themselves while the description uses margins, all by MainHorizontal,
 * so the band's background runs from edge to edge and the texts still line up.
 */
const styles = StyleSheet.create({
  band: { paddingHorizontal: MainHorizontal, paddingVertical: 8, backgroundColor: Colors.alabaster },
  label: { fontFamily: fontFamily.primary.medium, fontSize: 16 },
  description: { marginTop: 15, marginHorizontal: MainHorizontal, lineHeight: 20, color: Colors.doveGray2 },
  form: { marginTop: 20, paddingHorizontal: MainHorizontal },
  button: { marginTop: 20, marginBottom: 20 },
});
