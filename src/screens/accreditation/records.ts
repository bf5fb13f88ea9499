import type { AccreditationDataField, AccreditationRegistration } from '../../api';
import type { TextKey } from '../../i18n';

export const ACCREDITATION_TYPE = { INCOME: 'income', ASSETS: 'assets' } as const;
export type AccreditationType = (typeof ACCREDITATION_TYPE)[keyof typeof ACCREDITATION_TYPE];

/** How something is proved: by the word of a professional, or by documents. */
export const INCOME_TYPE = {
  VERIFICATION_REQUEST: 'VERIFICATION_REQUEST',
  UPLOAD_DOCUMENT: 'UPLOAD_DOCUMENT',
} as const;

export interface AccreditationOption {
  label: TextKey;
  desc: TextKey;
  value: keyof typeof INCOME_TYPE;
  field_id: string;
  /** The rows that every registration of this kind begins with. */
  data_fields: AccreditationDataField[];
}

const level = (number: 1 | 2, field_id: string, parent_id: string | null): AccreditationDataField => ({
  field_id,
  field_name: `level${number}`,
  field_type: 'text',
  field_value: field_id,
  parent_id,
});

function optionsOf(type: AccreditationType, ids: [request: string, upload: string]): AccreditationOption[] {
  const option = (field_id: string, value: keyof typeof INCOME_TYPE): AccreditationOption => {
    const texts = value === INCOME_TYPE.UPLOAD_DOCUMENT ? 'upload_document' : 'verification_request';
    return {
      label: `accreditation.${type}.${texts}.title`,
      desc: `accreditation.${type}.${texts}.desc`,
      value,
      field_id,
      data_fields: [level(1, type, null), level(2, field_id, type)],
    };
  };
  return [option(ids[0], INCOME_TYPE.VERIFICATION_REQUEST), option(ids[1], INCOME_TYPE.UPLOAD_DOCUMENT)];
}
export const INCOME = optionsOf(ACCREDITATION_TYPE.INCOME, ['1', '2']);
export const ASSETS = optionsOf(ACCREDITATION_TYPE.ASSETS, ['3', '4']);

/** Dollars. */
export const NET_WORTH = ['5000000', '2100000', '1000000'] as const;

export const VERIFIER_ROLE = [
  { label: 'accreditation.income.verification_request.investment_advisor', value: 'investment_advisor' },
  { label: 'accreditation.income.verification_request.broker', value: 'broker' },
  { label: 'accreditation.income.verification_request.accountant', value: 'accountant' },
  { label: 'accreditation.income.verification_request.lawyer', value: 'lawyer' },
] as const;
export type VerifierRole = (typeof VERIFIER_ROLE)[number];
export const roleOf = (value?: string) => VERIFIER_ROLE.find((role) => role.value === value);

/** The answers to the questions, by the names under which they travel. One that was not asked for is absent. */
const types = {
  netWorths: 'text',
  photoEvidence: 'image',
  photoIncome1: 'image',
  photoIncome2: 'image',
  verifierRole: 'enum',
  verifierEmail: 'text',
  accreditation_evidence_location: 'boolean',
  ssn: 'text',
  agreement: 'boolean',
  totalDebt: 'text',
  photoCreditReport: 'image',
} as const satisfies Record<string, AccreditationDataField['field_type']>;
export type AnswerName = keyof typeof types;
export type Answers = Partial<Record<AnswerName, string>>;

/** A registration as it is sent: the option's own rows, and one for each answer. */
export function rowsOf({ field_id, data_fields }: AccreditationOption, answers: Answers): AccreditationDataField[] {
  const given = (Object.keys(types) as AnswerName[]).filter((name) => answers[name] !== undefined);
  return [
    ...data_fields,
    ...given.map((field_name) => ({
      field_id: 'field',
      field_name,
      field_type: types[field_name],
      field_value: answers[field_name] as string,
      // The net worth belongs to the assets, however they are proved.
      parent_id: field_name === 'netWorths' ? ACCREDITATION_TYPE.ASSETS : field_id,
    })),
  ];
}

type MaybeRegistration = AccreditationRegistration | null | undefined;

/** What a registration says under a name. */
export const answerOf = (registration: MaybeRegistration, name: AnswerName): string | undefined =>
  registration?.data_fields.find(({ field_name }) => field_name === name)?.field_value;

/** "income" or "assets". */
export const typeOf = (registration: MaybeRegistration): string | undefined =>
  registration?.data_fields.find(({ field_name }) => ['level1', 'level_1'].includes(field_name))?.field_id;

/** The first of the two income papers is of the year in which they were handed in, the other of the year before. */
export function incomeYear({ created_at }: Pick<AccreditationRegistration, 'created_at'>, now = new Date()): number {
  const year = new Date(created_at ?? '').getFullYear();
  return Number.isNaN(year) ? now.getFullYear() : year;
}

/** The income papers of a registration that count today: a tax year later the newer one is the older. */
export function incomePapers(registration: MaybeRegistration, now = new Date()) {
  const year = registration ? incomeYear(registration, now) : 0;
  const papers = new Map([
    [year, answerOf(registration, 'photoIncome1')],
    [year - 1, answerOf(registration, 'photoIncome2')],
  ]);
  return { thisYear: papers.get(now.getFullYear()), lastYear: papers.get(now.getFullYear() - 1) };
}
