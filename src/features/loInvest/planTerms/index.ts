import { Images } from '../../../assets/images';
import { LO_PLAN_KEY, LO_PLAN_TYPE } from '../../../tables';
import { Colors } from '../../../theme';

/** What each plan offers, and how its card looks. `name` is its number. */
export const LO_PLAN_TERMS = [
  {
    key: LO_PLAN_KEY.SHORT_TERM,
    name: LO_PLAN_TYPE.SHORT_TERM,
    label: 'Best Interest',
    from_rate: '11.00',
    to_rate: null,
    from_term: '6.00',
    to_term: '9.00',
    bgHeader: Images.bgLoInvestBlue,
    mainColor: Colors.secondary,
  },
  {
    key: LO_PLAN_KEY.DIVERSIFIED,
    name: LO_PLAN_TYPE.DIVERSIFIED,
    label: 'Diversified',
    from_rate: '9.00',
    to_rate: '10.00',
    from_term: '6.00',
    to_term: '15.00',
    bgHeader: Images.bgLoInvestGreen,
    mainColor: Colors.greenHaze,
  },
] as const;
