/*
 * Gives the phrases in a status description that can be pressed, each with its look and its
 * action; the support address joins them only if one is set.
 */
import type { ParseRule } from '../../../components/display/parsedText';
import { navigate } from '../../../navigation/navigationRef';
import { writeToSupport } from '../../../platform/openLink';
import { EMAIL_SUPPORT, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, readable } from '../../../theme';

/**
 * Worked out once on loading and shared by the rules.
 */
const style = { color: readable(Colors.blueRibbon) };

/** The words of a status description that lead somewhere. */
export const statusLinks = (): ParseRule[] => [
  { pattern: 'service times', style, onPress: () => navigate(Route.PRICING_SERVICE) },
  ...(EMAIL_SUPPORT ? [{ pattern: EMAIL_SUPPORT, style, onPress: writeToSupport }] : []),
];
