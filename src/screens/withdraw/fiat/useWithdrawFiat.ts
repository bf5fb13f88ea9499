import {
  AuthServices,
  isSettled,
  type LinkedBank,
  ownUrls,
  useChanges,
  useLoad,
  useProfileInterest,
  useSellMethods,
  useWireBanks,
} from '../../../api';
import { isVerifying, sortBanks, useAllLinkedBanks } from '../../../features';
import { changeFields, readForm, useAccount, useProfile } from '../../../store';
import { PAYMENT_TYPE } from '../../../tables';
import { offeredMethods, type WithdrawPaymentMethod } from './methods';
import { WITHDRAW_FIAT_FORM, wireBanksFor } from './values';

const { getAvailableWithdraw } = AuthServices;

/** The first bank that a tap would take. */
const firstLinked = (banks: LinkedBank[]) => sortBanks(banks).find((bank) => !isVerifying(bank));

/** What may leave by the chosen way, as of now. */
async function askAnew() {
  const { BankType, Bank } = readForm(WITHDRAW_FIAT_FORM).values;
  if (!BankType || BankType.value === PAYMENT_TYPE.GIFT_CARD) return;
  const linked = BankType.value === PAYMENT_TYPE.PLAID ? (Bank as LinkedBank | undefined) : undefined;
  await getAvailableWithdraw(
    linked
      ? { PlaidID: linked.ID, IsWithdrawFiat: false }
      : { PlaidID: null, IsWithdrawFiat: BankType.value !== PAYMENT_TYPE.EMAIL },
  );
}

/** What may leave to a linked bank. */
export const askFor = ({ ID }: Pick<LinkedBank, 'ID'>) =>
  void getAvailableWithdraw({ PlaidID: ID, IsWithdrawFiat: false });

/** What a withdrawal begins with: the ways out, the banks, and what the balance allows. */
export function useWithdrawFiat() {
  const profile = useProfile();
  const country = useAccount('infoLocation')?.country_code;
  const balance = useProfileInterest();
  const methods = useSellMethods(country);
  const allWire = useWireBanks();
  const linked = useAllLinkedBanks();
  // The form opens once it is known what can leave; what was known before does at first.
  const known = useAccount('availableWithdraw');
  const available = useLoad(
    'available',
    async () => known ?? (await getAvailableWithdraw({ PlaidID: null, IsWithdrawFiat: true })) ?? 0,
  );

  useChanges(ownUrls.availableWithdraw, askAnew);

  const needed = [balance, methods, allWire];
  const wire = allWire.data && wireBanksFor(allWire.data, profile, linked.data !== undefined);

  /** The bank of a new method, or none, is there at the tap itself: no answer that comes later changes it. */
  function choose(BankType: WithdrawPaymentMethod) {
    const account = BankType.value === PAYMENT_TYPE.PLAID ? firstLinked(linked.data ?? []) : undefined;
    const first = {
      [PAYMENT_TYPE.FIAT]: () => wire?.[0],
      [PAYMENT_TYPE.PLAID]: () => account,
      [PAYMENT_TYPE.EMAIL]: () => null,
      [PAYMENT_TYPE.GIFT_CARD]: () => null,
    };
    changeFields(WITHDRAW_FIAT_FORM, { BankType, Bank: first[BankType.value]() });
    if (BankType.value === PAYMENT_TYPE.GIFT_CARD) return;
    if (account) askFor(account);
    else void getAvailableWithdraw({ PlaidID: null, IsWithdrawFiat: BankType.value !== PAYMENT_TYPE.EMAIL });
  }

  return {
    profile,
    methods: offeredMethods(methods.data ?? []),
    wire,
    linked: linked.data,
    isSettled: [...needed, linked].every(isSettled) && (known !== undefined || isSettled(available)),
    failed: needed.some(({ data, failed }) => failed && data === undefined),
    reload: () => Promise.all([...needed, linked].filter(({ failed }) => failed).map((one) => one.reload())),
    choose,
  };
}
