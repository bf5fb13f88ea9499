import { Images } from '../../../assets/images';
import { Colors } from '../../../theme';
import { ACCREDITATION_TYPE } from '../records';

/** The ways of being accredited, as the cards show them. */
export const methods = [
  {
    value: ACCREDITATION_TYPE.INCOME,
    title: 'accreditation.income.title',
    label: 'accreditation.income.label',
    desc: 'accreditation.income.desc',
    color: Colors.secondary,
    picture: Images.bgLoInvestBlue,
  },
  {
    value: ACCREDITATION_TYPE.ASSETS,
    title: 'accreditation.assets.title',
    label: 'accreditation.assets.label',
    desc: 'accreditation.assets.desc',
    color: Colors.greenHaze,
    picture: Images.bgLoInvestGreen,
  },
] as const;
export type Method = (typeof methods)[number];
