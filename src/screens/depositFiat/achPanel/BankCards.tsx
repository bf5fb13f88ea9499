import { ImageBackground, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { LinkedBank } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { useAccount } from '../../../store';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';

interface BankCardsProps {
  banks: LinkedBank[];
  chosen?: LinkedBank;
  onPress: (bank: LinkedBank) => void;
}

const BankStatus = ({ VerificationStatus, IsDefault }: LinkedBank) => {
  if (VerificationStatus === 'pending_automatic_verification') {
    return <Text value="bank_info.verifying" style={styles.status} />;
  }
  if (!IsDefault) return null;
  return (
    <View style={styles.default}>
      <Images.icStar width={12} height={12} fill={Colors.buttercup} />
      <Text value="bank_info.is_default" style={styles.status} />
    </View>
  );
};

/** The linked banks side by side: one of them pays. */
export function BankCards({ banks, chosen, onPress }: BankCardsProps) {
  const owner = Utils.getUserName(useAccount('userProfile'));
  const width = Math.min(useWindowDimensions().width, 480) - 2 * MainHorizontal - 40;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      role="radiogroup"
      contentContainerStyle={[styles.row, banks.length === 1 && styles.centred]}
    >
      {banks.map((bank) => {
        const isChosen = bank.ID === chosen?.ID;
        const color = isChosen && { color: Colors.white };
        return (
          <Pressable
            key={bank.ID}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onPress(bank)}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <ImageBackground
              source={isChosen ? Images.bgLinkBank : Images.bgAddLinkBank}
              style={[styles.card, { width, height: (width * 169) / 297 }]}
              imageStyle={styles.picture}
            >
              <Text originalValue={bank.InstitutionName} numberOfLines={1} style={[styles.name, color]} />
              <Text originalValue={`**** **** **** ${bank.AccountMask ?? ''}`} style={[styles.number, color]} />
              <Text originalValue={bank.AccountName || owner} numberOfLines={1} style={[styles.owner, color]} />
              <View style={styles.bottom}>
                <BankStatus {...bank} />
              </View>
            </ImageBackground>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { columnGap: 12, flexGrow: 1 },
  centred: { justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  card: { padding: 20 },
  picture: { borderRadius: 16 },
  name: { fontFamily: fontFamily.primary.semiBold, fontSize: 16, lineHeight: 22 },
  number: { marginTop: 14, fontFamily: fontFamily.primary.medium, fontSize: 15, lineHeight: 21, letterSpacing: 1 },
  owner: { marginTop: 6, fontSize: 13, lineHeight: 18 },
  bottom: { flex: 1, justifyContent: 'flex-end' },
  default: { flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  status: { fontFamily: fontFamily.primary.medium, fontSize: 12, lineHeight: 16, color: Colors.buttercup },
});
