import { Images } from '../../../assets/images';
import { LO_PLANS } from '../../../tables';
import { Colors } from '../../../theme';

const [shortTerm, diversified] = LO_PLANS;

/** What each plan offers, and how its card looks. `name` is its number. */
export const LO_PLAN_TERMS = [
  {
    key: shortTerm.key,
    name: shortTerm.value,
    label: shortTerm.label,
    from_rate: '11.00',
    to_rate: null,
    from_term: '6.00',
    to_term: '9.00',
    bgHeader: Images.bgLoInvestBlue,
    mainColor: Colors.secondary,
  },
  {
    key: diversified.key,
    name: diversified.value,
    label: diversified.label,
    from_rate: '9.00',
    to_rate: '10.00',
    from_term: '6.00',
    to_term: '15.00',
    bgHeader: Images.bgLoInvestGreen,
    mainColor: Colors.greenHaze,
  },
] as const;
