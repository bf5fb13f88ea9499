import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { BudgetingStyle } from '../BudgetingStyle';

/** The ground of everything that is still empty. */
export const BgEmpty = ({ children }: { children: ReactNode }) => (
  <LinearGradient colors={['#EAF2FF', '#F6F9FF']} style={[BudgetingStyle.bgEmptyContainer, styles.edge]}>
    {children}
  </LinearGradient>
);

interface AddCardProps {
  /** A text key. */
  title: string;
  onPress: () => void;
}

/** Stands where there is nothing yet, and leads to the first one. */
export const AddCard = ({ title, onPress }: AddCardProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => pressed && BudgetingStyle.pressed}>
    <BgEmpty>
      <Images.icWalletAdd width={40} height={50} />
      <Text value={title} style={BudgetingStyle.emptyText} />
    </BgEmpty>
  </Pressable>
);

const styles = StyleSheet.create({ edge: { borderWidth: 1, borderColor: '#D5E3FB' } });
