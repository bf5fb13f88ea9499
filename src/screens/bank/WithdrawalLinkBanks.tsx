import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../components';
import { BankCard, BankRow, BankSection, BankSectionStyle as look, sortBanks, useOldLinkedBanks } from '../../features';
import { t } from '../../i18n';
import { fontFamily } from '../../theme';

/** Banks that were linked in former times: money can still be sent to them. */
export function WithdrawalLinkBanks({ onLoading }: { onLoading: (isLoading: boolean) => void }) {
  const [isOpen, setOpen] = useState(false);
  const banks = useOldLinkedBanks();
  return (
    <BankSection
      title={t('bank_info.withdrawal_bank_title')}
      accent="withdraw"
      isOpen={isOpen}
      onToggle={() => setOpen(!isOpen)}
    >
      <Text value="bank_info.withdrawal_bank_desc" style={look.text} />
      <Text value="bank_info.withdrawal_bank_note" style={[look.text, look.note]} />
      <View style={[look.help, styles.help]}>
        <Text value="bank_info.withdrawal_bank_note_1" style={[look.text, styles.italic]} />
      </View>
      <BankRow banks={banks}>
        {sortBanks(banks.data ?? []).map((bank) => (
          <BankCard key={bank.ID} bank={bank} onLoading={onLoading} isProfile isCanSetDefault={false} />
        ))}
      </BankRow>
    </BankSection>
  );
}

const styles = StyleSheet.create({
  help: { marginBottom: 15 },
  italic: { fontFamily: fontFamily.primary.italic },
});
