/*
 * Draws one plan as a card and carries out the three changes it offers: another maximum,
 * reinvesting on or off, and starting or stopping. The record from the list is copied into
 * `accepted`, and a new maximum or reinvest choice that goes through is written there first, so
 * the card is right before the list shows it. Orders go through `send`, which turns the outcome
 * into a message and a yes or no. While a change of this plan is underway, the controls for
 * further changes are disabled.
 */
import { useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { AutoInvestOrders, type Order, readAutoInvestSetting } from '../../../api';
import { Images } from '../../../assets/images';
import { ActivityIndicator } from '../../../components/display/activityIndicator';
import { LineDash } from '../../../components/display/lineDash';
import { Text } from '../../../components/display/text';
import { Toggle } from '../../../components/fields/toggle';
import { askYes } from '../../../components/sheets/alert';
import { BottomSheetModal, type BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { type TextKey, t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { setToast, tellDone } from '../../../store';
import {
  BUY_BACK_GUARANTEED_STATUS,
  LO_PLANS,
  MAX_AUTO_INVEST_AMOUNT,
  NavigationEnumTypes as Route,
} from '../../../tables';
import { Colors } from '../../../theme';
import { readable } from '../../../theme/contrast';
import { type DateValue, Utils } from '../../../utils';
import { change, tellNoAnswer, useChangeUnderway, useQuestion } from '../../orders/change';
import { autoInvestAmountValidator, LOManualInvestInput } from '../investInput';
import { AutoInvestSettingItemStyle as styles } from './AutoInvestSettingItemStyle';

const group = 'account_history_detail.buy_back_guaranteed';

interface AutoInvestSettingItemProps {
  /** A plan as its list has it: there the moment itself stands beside the text of its day. */
  item: object & { created_at_raw?: unknown };
  /** Keeps clear of the phone's lower edge. */
  isLast?: boolean;
}

/** A customer's standing plan: what it may lend and has lent, and everything that can be done to it. */
export function AutoInvestSettingItem({ item, isLast = false }: AutoInvestSettingItemProps) {
  const record = readAutoInvestSetting(item);
  const { id, status, invest_amount } = record;
  // Stands for this plan in `change` and in `useChangeUnderway` alike, so both must get the same
  // text. For id 7 it is `plan-7`, and `running` then holds the name of the action underway, such
  // as 'amount', which decides where the spinner stands.
  const key = `plan-${id}`;
  const running = useChangeUnderway(key);
  const sheet = useRef<BottomSheetModalHandle>(null);
  const askOnce = useQuestion();

  /** What the server has accepted last: the record, until a change went through that it doesn't show yet. */
  const { amount, reinvest } = record;
  // The two values that can be changed, in one text such as `500 true`. A text also compares well
  // where the amount is NaN: `NaN true` equals itself, while a bare NaN would differ at each
  // render and set the state without end.
  const given = `${amount} ${reinvest}`;
  // `given` remembers the record that the values were taken from. Say the record has 500 without
  // reinvesting and a change to 800 goes through: `accepted` holds 800 but still `500 false`, so
  // the old record doesn't undo it. Once the list brings `800 false`, the texts differ and the
  // record is taken over.
  const [accepted, setAccepted] = useState({ given, amount, reinvest });
  // Set while rendering and not in an effect, so that React renders again at once and the outdated
  // values aren't drawn first.
  if (accepted.given !== given) setAccepted({ given, amount, reinvest });
  /** How the switch stands while its owner is asked, and the platform. */
  const [proposed, propose] = useState<boolean>();

  // Undefined for a package that the table doesn't have: the heading is then empty and the button
  // that starts or stops is left out.
  const plan = LO_PLANS.find(({ value }) => value === record.package);
  const isActive = status === BUY_BACK_GUARANTEED_STATUS.ACTIVE;
  const isBusy = running !== undefined;

  // Gives false while a change is underway, which callers take as a no. `des` may be a text key,
  // as from `switchReinvest`, or a finished sentence, as from `turn`.
  const ask = async (des: string, isGrave?: boolean) =>
    !isBusy && askOnce(() => askYes({ des, isGrave, status: isGrave ? 'fail' : undefined }));

  /** The list hears of each change by itself. */
  async function send(action: 'reinvest' | 'turn' | 'amount', order: Order): Promise<boolean> {
    // Without an outcome there is no message, and it counts as not done. An unknown outcome counts
    // as not done too, so `accepted` keeps its values until the record itself changes.
    const outcome = await change(key, action, order);
    if (outcome?.result === 'done') tellDone();
    if (outcome?.result === 'refused') setToast({ message: outcome.message });
    if (outcome?.result === 'unknown') tellNoAnswer(`${group}.no_answer`);
    return outcome?.result === 'done';
  }

  async function update(action: 'reinvest' | 'amount', next: Partial<typeof accepted>) {
    // An update carries both values, so the one that stays is filled in from `accepted`. `given`
    // comes along as it was: if the record changes while the answer is awaited, it no longer fits
    // and the record wins.
    const wanted = { ...accepted, ...next };
    if (await send(action, AutoInvestOrders.update(id, wanted))) setAccepted(wanted);
  }

  async function switchReinvest(next: boolean) {
    // The switch moves before the question is put, so it shows what is being asked about.
    propose(next);
    const isSure = await ask(`${group}.${next ? 'enable' : 'disable'}_auto_reinvest_question`);
    if (isSure) await update('reinvest', { reinvest: next });
    // Must come after `update`, which has stored the new value by then: the switch stays where it
    // is after a success and falls back to the accepted value after a no or a refusal.
    propose(undefined);
  }

  // Nothing is stored here as it is for the amount: whether the plan runs is read from the record
  // alone, so the badge changes when the list brings the new status. Question and order use the
  // same `isActive`, so what is sent is what was asked.
  async function turn() {
    if (!plan) return;
    const values = { name: plan.label, amount: Utils.formatMoneyByLocale(accepted.amount) };
    const question = t(`${group}.${plan.key}.${isActive ? 'deactivate' : 'activate'}`, values);
    if (await ask(question, isActive)) await send('turn', AutoInvestOrders[isActive ? 'stop' : 'activate'](id));
  }

  // The maximum comes from `accepted`, so a new one shows at once, while the invested sum is the
  // record's.
  const facts: [TextKey, string][] = [
    [`${group}.maximum_investment_amount`, Utils.formatCoins(accepted.amount, 'USD')],
    [`${group}.invested_amount`, Utils.formatCoins(invest_amount, 'USD')],
    [`${group}.date_created`, Utils.formatDate((item.created_at_raw ?? record.created_at) as DateValue)],
  ];
  // This is the ground under the white letters of the badge, hence the detour through `readable`.
  const statusColor = isActive ? readable(Colors.greenHaze) : readable(Colors.torchRed);
  const Turn = isActive ? Images.icStop : Images.icPause;
  const turnColor = readable(isActive ? Colors.buttercup : Colors.blueRibbon);

  return (
    <View style={[styles.card, isLast && styles.last]}>
      <View style={styles.header}>
        <Text role="heading" originalValue={plan?.label ?? ''} style={styles.name} />
        {running === 'amount' ? (
          <ActivityIndicator color={Colors.mariner} />
        ) : (
          <Pressable
            role="button"
            disabled={isBusy}
            onPress={() => sheet.current?.open()}
            style={({ pressed }) => [styles.edit, pressed && styles.pressed]}
          >
            <Text value="common.button.edit" style={styles.editText} />
            <Images.icPencil stroke={Colors.mariner} />
          </Pressable>
        )}
      </View>

      <View style={styles.rows}>
        <View style={styles.row}>
          <Text value={`${group}.loan_status`} style={styles.label} />
          <View style={[styles.badge, { backgroundColor: statusColor }]}>
            <Text value={`${group}.status.${status}`} style={styles.badgeText} />
          </View>
        </View>
        {facts.map(([label, value]) => (
          <View key={label} style={styles.row}>
            <Text value={label} style={styles.label} />
            <Text originalValue={value} style={styles.value} />
          </View>
        ))}
        <Toggle
          label="account_history_detail.invest.auto_reinvest"
          des={`${group}.reinvest_help`}
          labelStyle={styles.label}
          value={proposed ?? accepted.reinvest}
          onValueChange={(next) => void switchReinvest(next)}
          // The amount goes along with each change.
          disabled={isBusy || Number.isNaN(accepted.amount)}
        />
      </View>

      <LineDash width={1000} style={styles.dashes} />
      <View style={styles.footer}>
        <Pressable
          role="button"
          onPress={() => navigate(Route.INVESTED_LOANS, { id })}
          style={({ pressed }) => [styles.half, pressed && styles.pressed]}
        >
          <Text value="common.button.review" style={styles.review} />
        </Pressable>
        {plan && (
          <View style={[styles.half, styles.divided]}>
            {running === 'turn' ? (
              <ActivityIndicator color={Colors.mariner} />
            ) : (
              <Pressable
                role="button"
                disabled={isBusy}
                onPress={() => void turn()}
                style={({ pressed }) => [styles.half, pressed && styles.pressed]}
              >
                <Text value={`${group}.${isActive ? 'deactivate' : 'activate'}`} style={{ color: turnColor }} />
                <Turn stroke={turnColor} />
              </Pressable>
            )}
          </View>
        )}
      </View>

      <BottomSheetModal ref={sheet} isHeader titleHeader={`${group}.maximum_investment_amount`}>
        <LOManualInvestInput
          item={{ available_amount: MAX_AUTO_INVEST_AMOUNT }}
          default_amount={Number.isNaN(accepted.amount) ? '' : String(Number(accepted.amount))}
          isVisibleAvailableAmount={false}
          validator={autoInvestAmountValidator}
          onConfirm={(next) => void update('amount', { amount: Utils.convertStringNumber(next) })}
          onClose={() => sheet.current?.close()}
        />
      </BottomSheetModal>
    </View>
  );
}
