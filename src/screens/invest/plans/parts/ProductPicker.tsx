import { View } from 'react-native';
import { Images } from '../../../../assets/images';
import { Picker, Text } from '../../../../components';
import { tText } from '../../../../i18n';
import type { FieldInput, FieldMeta } from '../../../../store';
import { Colors, GlobalStyle, useNarrow } from '../../../../theme';
import { InvestmentCalculatorStyle as styles } from '../InvestmentCalculatorStyle';
import type { Product } from '../products';

interface ProductPickerProps {
  input?: FieldInput<Product>;
  meta?: FieldMeta;
  label: string;
  options: Product[];
  /** Another product than before. */
  onChoose: (product: Product) => void;
}

const Option = ({ item }: { item: Product }) => (
  <View style={styles.option}>
    <Text originalValue={item.label} style={styles.optionLabel} />
    <Text value={item.desc} style={styles.optionDesc} />
  </View>
);

/** The closed list, with the rate and the name of what was chosen. */
const Chosen = ({ item, label }: { item?: Product | ''; label?: string }) => (
  <View style={styles.picker}>
    <View style={styles.pickerTexts}>
      <Text value={label} style={styles.pickerLabel} />
      <Text numberOfLines={useNarrow() ? undefined : 1} style={styles.pickerValue}>
        {item ? `${item.label} ` : ' '}
        {item && <Text value={item.desc} style={styles.pickerDesc} />}
      </Text>
    </View>
    <Images.icArrowDown2 width={15} height={15} fill={Colors.white} />
  </View>
);

/** Where the savings go. */
export function ProductPicker({ input, meta, label, options, onChoose }: ProductPickerProps) {
  const product = input?.value;
  const isWrong = Boolean(meta?.touched && meta.error);
  const choose = (chosen: unknown) => {
    const next = chosen as Product;
    if (product && next.value === product.value) return;
    input?.onChange(next);
    onChoose(next);
  };
  return (
    <View>
      <View style={[styles.pickerLine, isWrong && styles.pickerWrong]}>
        <Picker
          theme="dark"
          label={label}
          title={label}
          isSearch={false}
          options={options}
          value={product}
          onChange={choose}
          getLabelOption={(option) => `${(option as Product).label} ${tText((option as Product).desc)}`}
          labelComponent={Chosen}
          selectItemComponent={Option}
        />
      </View>
      <View style={styles.helper}>
        {isWrong && <Text value={String(meta?.error)} style={[GlobalStyle.common.textError, styles.error]} />}
      </View>
    </View>
  );
}
