import { BigNumber } from 'bignumber.js';
import { codeHeaders, DebitCardServices, readCardRecord } from '../../../api';
import { tellLostAnswer } from '../../../features';
import { navigate } from '../../../navigation/navigationRef';
import { resetForm } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';
import { type FundValues, fundForm, isFromCredit } from './fundRules';
import { isCaptchaRefused, sendCardOrder } from './sendCardOrder';

const tellLost = () =>
  tellLostAnswer({
    des: 'apto.no_answer',
    see: 'apto.trans_history',
    open: () => navigate(Route.APTO_HISTORY),
  });

/** Puts money on the card, with the codes as the code screen hands them over. Only a wrong code goes back there. */
export async function deposit(
  values: FundValues,
  codes: [otp: string, captcha: string, ...sms: (string | undefined)[]],
) {
  const card = readCardRecord('issue_card');
  if (!card) return;
  const [otp, captcha, phoneToken, phoneCode] = codes;
  const order = DebitCardServices.addFund(
    card.id,
    { amount: new BigNumber(values.amount).toFixed(), use_credit: isFromCredit(values.fundType) },
    { otpHeaders: codeHeaders(otp, phoneToken, phoneCode), captcha },
  );
  try {
    const { result } = await sendCardOrder(order, {
      tellLost,
      isTheirs: (error) => !isCaptchaRefused(error) && Utils.isTwoFactor(error),
    });
    if (result !== 'refused') resetForm(fundForm);
  } finally {
    // Whether this can be read says nothing of the money.
    DebitCardServices.getAvailableBalance().catch(() => undefined);
  }
}
