import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthServices, useLoad } from '../../api';
import { Text } from '../../components';
import { BankCard, BankRow, BankSection, loadBanks, BankSectionStyle as look, sortBanks } from '../../features';
import { t } from '../../i18n';
import { fontFamily } from '../../theme';

const loadOldBanks = async () => sortBanks(await loadBanks(AuthServices.getOldLinkedBanks));

/** Banks that were linked in former times: money can still be sent to them. */
export function WithdrawalLinkBanks({ onLoading }: { onLoading: (isLoading: boolean) => void }) {
  const [isOpen, setOpen] = useState(false);
  const banks = useLoad('old banks', loadOldBanks);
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
        {banks.data?.map((bank) => (
          <BankCard
            key={bank.ID}
            bank={bank}
            getBanks={banks.reload}
            onLoading={onLoading}
            isProfile
            isCanSetDefault={false}
          />
        ))}
      </BankRow>
    </BankSection>
  );
}

const styles = StyleSheet.create({
  help: { marginBottom: 15 },
  italic: { fontFamily: fontFamily.primary.italic },
});
