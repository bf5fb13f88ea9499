/**
 * Describes the companies whose borrowers' loans are on the market, holds the fixed list of them
 * and finds one by id. The list is shared: loans are matched to an originator by identity, so
 * these objects must be passed on and never copied. Loan records, the originator's own record and
 * its outside pages all read from here. An optional field that is left out reaches the client as
 * null.
 */
export interface Originator {
  id: number;
  name: string;
  legalEntity: string;
  /** A code of the platform's rating. */
  rating: string;
  /** Of loans and of the company: codes with commas in between. */
  countries: string;
  markets: string;
  /**
   * A list here, unlike the two fields above; originatorRecord joins it with commas before it is
   * sent.
   */
  types: string[];
  currency: string;
  founded: string;
  /**
   * Sent to the client as created_at.
   */
  joined: string;
  employees?: number;
  /** Percent of its own loans that it keeps. */
  skin?: number;
  /** Dollars lent since it began. */
  portfolio: number;
  /**
   * One run of plain text without line breaks of its own; the PDF pages wrap it by themselves.
   */
  description: string;
  /** The colour of its logo, where it has one. */
  logo?: string;
  /**
   * Without papers the links to the web site and to all three documents are null.
   */
  hasPapers: boolean;
}

/** One that has everything, one that keeps silent, and one with long words. */
export const originators: Originator[] = [
  {
    id: 11,
    name: 'Kestrel Credit',
    legalEntity: 'Kestrel Credit OÜ',
    rating: 'a2',
    countries: 'EE',
    markets: 'EE,LV,LT',
    types: ['personal', 'car'],
    currency: 'EUR',
    founded: '2012-01-01',
    joined: '2019-03-14',
    employees: 148,
    skin: 10,
    portfolio: 312_400_000,
    description:
      'Kestrel Credit lends to private people in the Baltic states: for cars, homes and what can’t wait until payday. Every borrower is met by one person who stays with them to the last payment.',
    logo: '#1f4e79',
    hasPapers: true,
  },
  {
    id: 12,
    name: 'Monte Verde',
    legalEntity: 'Monte Verde Financiera S.A. de C.V.',
    rating: 'b1',
    countries: 'MX',
    markets: 'MX,CO,PE',
    types: ['business', 'invoice_financing'],
    currency: 'USD',
    founded: '2016-07-01',
    joined: '2020-09-01',
    employees: 64,
    skin: 5,
    portfolio: 84_250_000,
    description:
      'Monte Verde finances small companies against their invoices. Most of its customers are growers and workshops that are paid two months after they deliver.',
    logo: '#2e7d32',
    hasPapers: true,
  },
  {
    id: 13,
    name: 'Sampaguita Microfinance & Cooperative Lending Partners',
    legalEntity: 'Sampaguita Microfinance & Cooperative Lending Partners of the Philippines, Incorporated',
    rating: 'b3',
    countries: 'PH,SG',
    markets: 'PH,VN,ID,TH,SG',
    types: ['short_term', 'business'],
    currency: 'USD',
    founded: '2009-12-31',
    joined: '2021-01-01',
    employees: 2310,
    skin: 0,
    portfolio: 1_940_600_000,
    description:
      'Sampaguita lends small sums to groups of neighbours who answer for each other, mostly to women with a shop or a stall of their own.',
    hasPapers: true,
  },
  {
    id: 14,
    name: 'Nordhaven',
    legalEntity: 'Nordhaven Hypothek AG',
    rating: 'a1',
    countries: 'DE',
    markets: 'DE,AT',
    types: ['mortgage'],
    currency: 'EUR',
    founded: '2004-05-01',
    joined: '2022-06-30',
    portfolio: 640_000_000,
    description: 'Nordhaven lends against houses that are lived in.',
    hasPapers: false,
  },
];

/**
 * Both sides become text, so the id from a path finds the same entry as a number does. An unknown
 * or missing id gives undefined, which callers have to turn into their own refusal.
 */
export const originatorByID = (id: unknown) => originators.find((originator) => String(originator.id) === String(id));
