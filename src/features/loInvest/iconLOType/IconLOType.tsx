import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLoanOptions } from '../../../api';
import { Images } from '../../../assets/images';
import { Tooltips } from '../../../components/sheets/tooltips';
import type { LOAN_TYPES } from '../../../tables';
import { Colors } from '../../../theme';

type IconName = (typeof LOAN_TYPES)[keyof typeof LOAN_TYPES]['icon'];
const drawingOf = (name: string | undefined) => {
  const drawings = {
    icLOAgricultural: Images.icLOAgricultural,
    icLOBusiness: Images.icLOBusiness,
    icLOCar: Images.icLOCar,
    icLOForwardFlow: Images.icLOForwardFlow,
    icLOInvoiceFinancing: Images.icLOInvoiceFinancing,
    icLOMortgage: Images.icLOMortgage,
    icLOPawnbroking: Images.icLOPawnbroking,
    icLOPersonal: Images.icLOPersonal,
    icLOShortTerm: Images.icLOShortTerm,
  } satisfies Record<IconName, unknown>;
  return name ? drawings[name as IconName] : undefined;
};

interface LoanTypeIconProps {
  icon?: string;
  color: string;
  size?: number;
}

/** The drawing of one kind of loan, by the name that the loan options give it. */
export function LoanTypeIcon({ icon, color, size = 32 }: LoanTypeIconProps) {
  const Drawing = drawingOf(icon);
  return Drawing ? <Drawing width={size} height={size} fill={color} /> : null;
}

interface IconLOTypeProps {
  /** Ids of loan types, with commas in between. */
  iconName?: string | null;
  isActive?: boolean;
  activeColor?: string;
  inActiveColor?: string;
  width?: number;
  /** The ground on which the drawings stand: there is none without them. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** What kinds of loan it is: each drawing tells its name when it is pressed. */
export function IconLOType(props: IconLOTypeProps) {
  const { iconName, isActive = false, activeColor = Colors.codGray, inActiveColor = Colors.lochinvar } = props;
  const { loanTypes = [] } = useLoanOptions().data ?? {};
  const ids = iconName ? iconName.split(',').map((id) => id.trim()) : [];
  const types = ids.map((id) => loanTypes.find((type) => type.id === id)).filter((type) => type?.icon && type.text);
  if (types.length === 0) return null;
  return (
    <View pointerEvents="box-none" style={[styles.row, props.containerStyle]}>
      {types.map((type) => (
        <Tooltips
          key={type?.id}
          label="account_history_detail.buy_back_guaranteed.loan_type"
          des={type?.text}
          iconCustom={
            <LoanTypeIcon icon={type?.icon} size={props.width} color={isActive ? activeColor : inActiveColor} />
          }
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 5 },
});
