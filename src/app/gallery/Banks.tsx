/*
 * Draws the bank lists from fixed samples: once as in the settings, once where a bank can be
 * chosen, then foreign banks with one entry and with none, and finally the documents. Only the
 * chosen bank's ID is kept as state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { LinkedBank } from '../../api';
import { DepositUploadReceipt } from '../../components';
import { BankStatementModal, InternationalBank, USLinkedBank } from '../../features';

/**
 * The extra fields are spread last, so a sample names just what differs from an ordinary bank.
 */
const bank = (ID: number, more: Partial<LinkedBank>): LinkedBank => ({
  ID,
  InstitutionName: 'Harbor Bank',
  AccountMask: '4821',
  AccountName: 'Everyday Checking',
  VerificationStatus: '',
  ...more,
});

/**
 * Covers a default bank, a long name with a block, a pending check that is blocked too, and a
 * login to be renewed.
 */
const banks = [
  bank(1, { IsDefault: true }),
  bank(2, { InstitutionName: 'The Northwind and Upper Valley Farmers’ Credit Union', IsBlacklist: true }),
  bank(3, { VerificationStatus: 'pending_automatic_verification', IsBlacklist: true }),
  bank(4, { VerificationStatus: 'item_login_required' }),
];

const wireBanks = [{ ID: 5, BankName: 'Banco del Puerto', BankAccountNumber: '002180055512', BankCountry: 'MX' }];

/** Banks as they stand in the settings and where one of them is chosen, and the documents about them. */
export default function Banks() {
  // Undefined while nothing is chosen, and again when the list reports no bank.
  const [chosen, setChosen] = useState<LinkedBank['ID']>();
  return (
    <View style={{ gap: 20, padding: 20 }}>
      <USLinkedBank isProfile banks={banks} />
      <USLinkedBank hideTitle hiddenDes banks={banks} activeID={chosen} onChooseBank={(one) => setChosen(one?.ID)} />
      <InternationalBank hiddenDes banks={wireBanks} />
      <InternationalBank hiddenDes banks={[]} />
      <BankStatementModal reserverId={1} />
      <DepositUploadReceipt
        onChooseFile={() => undefined}
        currentFile={{ uri: 'file:///statement-of-march.pdf', name: 'statement-of-march.pdf', type: 'application/pdf' }}
      />
    </View>
  );
}
