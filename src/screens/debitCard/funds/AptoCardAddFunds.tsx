import { useRef } from 'react';
import { AuthServices, DebitCardServices, readCardRecord } from '../../../api';
import { BottomSheetModal, HeaderModalTitle, useSheetChoice } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { navigate } from '../../../navigation/navigationRef';
import { Form } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { pictures } from '../img';
import { AptoCardOption } from '../parts/AptoCardOption';
import { debitStyles } from '../styles';
import { AddFundsForm } from './AddFundsForm';
import { deposit } from './deposit';
import { type FundValues, fundForm } from './fundRules';

/** What couldn't be loaded with the card's home is asked for again: without its limits nothing can be ordered. */
function askAgain() {
  if (!readCardRecord('available_balance')) DebitCardServices.getAvailableBalance().catch(() => undefined);
  if (!readCardRecord('available_credit')) AuthServices.getAvailableCredit().catch(() => undefined);
}

/** The way to put money on the card. */
export function AptoCardAddFunds() {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const { choose, onHidden } = useSheetChoice(sheet);
  const confirm = (values: FundValues) =>
    choose(() =>
      navigate(Route.GOOGLE_AUTHENTICATION, {
        isBack: true,
        isCaptcha: true,
        isConfirmSMS: true,
        onSubmit: (...codes) => deposit(values, codes),
      }),
    );
  return (
    // What was typed outlives the sheet: an order can be refused.
    <Form name={fundForm} initialValues={{ fundType: 0, amount: '' }} touchOnChange onSubmit={confirm}>
      <AptoCardOption
        title="apto.add_fund_title"
        img={pictures.bgOption1}
        onPress={() => {
          askAgain();
          sheet.current?.open();
        }}
      />
      <BottomSheetModal
        ref={sheet}
        theme="dark"
        label="apto.add_fund_title"
        contentStyle={debitStyles.modalContainer}
        onCLose={onHidden}
      >
        <HeaderModalTitle badgeTitle="apto.title" title="apto.add_fund_title" desc="apto.add_fund_desc" />
        <AddFundsForm onClose={() => choose()} />
      </BottomSheetModal>
    </Form>
  );
}
