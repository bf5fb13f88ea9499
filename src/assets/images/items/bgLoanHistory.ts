/*
 * Bundles the loan history image through a literal path to a PNG.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_loan_history/Loan.png') as ImageSourcePropType;
