/*
 * Lists the contributions to one plan, whose id comes with the route. The fields tell the history
 * list how to title and write each entry, and the address of the entries is built from the id. The
 * wrapper's own scrolling is turned off around that list.
 */
import { StyleSheet } from 'react-native';
import { contributionsUrl, type InvestmentPlan } from '../../../api';
import { HorizontalHeader, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { AccountHistoryList } from '../../../features';
import { tText } from '../../../i18n';
import { Colors, GlobalStyle, MainHorizontal } from '../../../theme';
import { dollars } from './figures';

/** A contribution that was taken, or could not be taken. */
interface ContributionHistory {
  contribution: InvestmentPlan['id'];
  /**
   * Comes as a number or as a text such as '125.00'; dollars accepts both.
   */
  amount: number | string;
  status: 'success' | 'failed';
  created_at: string;
}

const group = 'extension.periodic_investment';
const fields = [
  {
    title: `${group}.plan_id`,
    renderValue: ({ contribution }: ContributionHistory) => String(contribution),
  },
  {
    title: 'common.amount',
    renderValue: ({ amount }: ContributionHistory) => dollars(amount),
  },
  {
    title: `${group}.status_label`,
    // The status is part of the text key, and the raw status goes along as the default for one
    // that has no text.
    renderValue: ({ status }: ContributionHistory) => tText(`${group}.status.${status}`, { defaultValue: status }),
    isStatus: true,
  },
];

/** The contributions to one plan. */
export const PeriodicInvestmentHistory = ({ route }: ScreenProps<{ id: InvestmentPlan['id'] }>) => (
  <Wrapper bgImage={false} scrollEnabled={false} enabledAvoidKeyboard={false}>
    <HorizontalHeader title={`${group}.history`} containerStyle={GlobalStyle.common.headerBorderBottom} />
    <Text value={`${group}.failed_note`} style={styles.note} />
    <AccountHistoryList url={contributionsUrl(route.params.id)} fields={fields} />
  </Wrapper>
);

/**
 * Declared below the component that uses it, which works because the component first renders after
 * the whole module has run.
 */
const styles = StyleSheet.create({
  note: { marginHorizontal: MainHorizontal, marginTop: 12, fontSize: 12, lineHeight: 17, color: Colors.doveGray2 },
});
