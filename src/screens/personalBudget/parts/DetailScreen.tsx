import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { Wrapper } from '../../../components';
import { BudgetingStyle } from '../BudgetingStyle';
import { BudgetHeader } from './BudgetHeader';
import { DeleteButton } from './headerButtons';

interface DetailHeaderProps {
  /** A text key. */
  title: string;
  /** Without it, nothing can be deleted. */
  onDelete?: () => void;
}

export const DetailHeader = ({ title, onDelete }: DetailHeaderProps) => (
  <BudgetHeader title={title} right={onDelete && <DeleteButton onPress={onDelete} />} />
);

/** One record with what can be done about it. */
export const DetailScreen = ({
  busy,
  children,
  ...header
}: DetailHeaderProps & { busy: boolean; children: ReactNode }) => (
  <Wrapper bgImage={false} loading={busy}>
    <DetailHeader {...header} />
    {children}
  </Wrapper>
);

/** The rows of a record. A press changes it. */
export function DetailCard({ rows, onPress }: { rows: ReactNode[]; onPress?: () => void }) {
  const shown = rows.filter(Boolean);
  return (
    <Pressable
      role={onPress ? 'button' : undefined}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [BudgetingStyle.itemDetailContainer, pressed && BudgetingStyle.pressed]}
    >
      {shown.map((row, at) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is known by its place
          key={at}
          style={[BudgetingStyle.itemDetailRowItem, at === shown.length - 1 && BudgetingStyle.itemDetailLastRowItem]}
        >
          {row}
        </View>
      ))}
    </Pressable>
  );
}
