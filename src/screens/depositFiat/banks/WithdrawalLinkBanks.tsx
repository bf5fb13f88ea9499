import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AuthServices, useLoad } from '../../../api';
import { Images } from '../../../assets/images';
import { BankCard, ParsedText, Text } from '../../../components';
import { BankRow } from '../../../components/bankCard';
import { sortBanks } from '../../../components/bankLink';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';

async function loadOldBanks() {
  const banks = await AuthServices.getOldLinkedBanks();
  if (!Array.isArray(banks)) throw new Error('The banks could not be loaded.');
  return sortBanks(banks);
}

/** Banks that were linked in former times: money can still be sent to them. */
export function WithdrawalLinkBanks({ onLoading }: { onLoading: (isLoading: boolean) => void }) {
  const [isOpen, setOpen] = useState(false);
  const banks = useLoad('old banks', loadOldBanks);
  const Caret = isOpen ? Images.icCaretDown : Images.icCaretRight;
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={({ pressed }) => [styles.heading, pressed && styles.pressed]}
      >
        <ParsedText parse={[{ pattern: 'withdraw', style: styles.accent }]} style={styles.title}>
          {t('bank_info.withdrawal_bank_title')}
        </ParsedText>
        <Caret width={12} height={12} fill={Colors.mineShaft4} />
      </Pressable>
      {isOpen && (
        <>
          <Text value="bank_info.withdrawal_bank_desc" style={styles.text} />
          <Text value="bank_info.withdrawal_bank_note" style={[styles.text, styles.note]} />
          <View style={styles.help}>
            <Text value="bank_info.withdrawal_bank_note_1" style={[styles.text, styles.italic]} />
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
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 48 },
  pressed: { opacity: 0.6 },
  title: { flex: 1, fontFamily: fontFamily.primary.semiBold, fontSize: 16, lineHeight: 22 },
  accent: { fontFamily: fontFamily.primary.bold, color: Colors.mariner },
  text: { fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
  italic: { fontFamily: fontFamily.primary.italic },
  note: { marginTop: 6, fontFamily: fontFamily.primary.italic },
  help: { marginVertical: 15, padding: 12, borderWidth: 1, borderColor: Colors.alto, borderRadius: 10 },
});
