/*
 * Turns a registration into rows of labelled cells. Small helpers read an answer by its name and
 * make a cell or a file of it, or give a falsy value when there is nothing to show. The rows are
 * built first as plain arrays, and only those with at least one real cell are drawn.
 */
import { View } from 'react-native';
import type { AccreditationRegistration } from '../../../api';
import { DepositFiatConfirmItem } from '../../../components';
import { t } from '../../../i18n';
import { Utils } from '../../../utils';
import { type AnswerName, answerOf, incomeYear, roleOf, typeOf } from '../records';
import { AccreditationCompleteStyle as styles } from './AccreditationCompleteStyle';
import { FileCell } from './FileCell';

/**
 * Raises a lower-case letter at the start or after a space, underscore or hyphen and keeps the
 * separator: 'in review' becomes 'In Review'. Undefined becomes an empty string, which `cell`
 * still shows.
 */
const capitalised = (text = '') => text.replace(/(^|[\s_-])([a-z])/g, (_, gap, letter) => gap + letter.toUpperCase());

interface RowsProps {
  registration?: AccreditationRegistration;
  /**
   * Used only to format the tax number.
   */
  isUS: boolean;
}

/** What a registration says, in rows whose cells share the width. What was not asked for is left out. */
export function Rows({ registration, isUS }: RowsProps) {
  const answer = (name: AnswerName) => answerOf(registration, name);
  const year = incomeYear(registration ?? {});
  const file = (name: AnswerName, label: string) => {
    const address = answer(name);
    return address && <FileCell key={name} label={label} address={address} />;
  };
  // Leaves out undefined and nothing else, so a value has to stay undefined on its way here for
  // its cell to go.
  const cell = (label: string, value: string | undefined) =>
    value !== undefined && <DepositFiatConfirmItem key={label} label={label} value={value} />;
  // Hands a missing amount on as it is, so that `cell` can leave it out instead of showing a
  // formatted nothing.
  const dollars = (value: string | undefined) => value && Utils.formatDollars(value);
  const location = answer('accreditation_evidence_location');
  const ssn = answer('ssn');
  const role = roleOf(answer('verifierRole'));

  // The second income photo belongs to the year before: with 2024 the labels carry 2024 and 2023.
  // For the location only '1' reads as yes; another non-empty answer reads as no.
  const rows = [
    [
      cell('accreditation.confirm.date', Utils.formatDate(registration?.created_at, 'MMM D, YYYY')),
      cell('accreditation.confirm.type', capitalised(typeOf(registration))),
      cell('accreditation.confirm.status', capitalised(registration?.status)),
    ],
    [
      file('photoIncome1', t('accreditation.confirm.photo_income', { year })),
      file('photoIncome2', t('accreditation.confirm.photo_income', { year: year - 1 })),
      cell('accreditation.income.verification_request.verifier_role', role && t(role.label)),
      cell('accreditation.income.verification_request.verifier_email', answer('verifierEmail')),
    ],
    [
      cell(
        'accreditation.assets.verification_request.ssn_question',
        location && t(location === '1' ? 'common.button.yes' : 'common.button.no'),
      ),
    ],
    [
      cell('accreditation.confirm.net_worth', dollars(answer('netWorths'))),
      cell('accreditation.assets.verification_request.ssn', ssn && Utils.formatTaxNumber(ssn, isUS)),
      cell('accreditation.assets.verification_request.total_debt', dollars(answer('totalDebt'))),
    ],
    [
      file('photoEvidence', t('accreditation.confirm.photo_evidence')),
      file('photoCreditReport', t('accreditation.assets.verification_request.credit_report')),
    ],
  ];
  // A row whose cells are all falsy becomes null but keeps its place in the array, so the index
  // keys of the others don't shift when it appears.
  return (
    <View style={styles.rows}>
      {rows.map((cells, at) =>
        cells.some(Boolean) ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows have a fixed order
          <View key={at} style={styles.row}>
            {cells}
          </View>
        ) : null,
      )}
    </View>
  );
}
