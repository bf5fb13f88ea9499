import { Pressable, StyleSheet, View } from 'react-native';
import type { BudgetCategory, Direction } from '../../../api';
import { Images } from '../../../assets/images';
import { MTextField } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { Colors, GlobalStyle } from '../../../theme';

interface CategoryFieldProps {
  category: BudgetCategory | undefined;
  onSelect: (category: BudgetCategory) => void;
  /** Offers the categories of this side and no others. */
  only?: Direction;
}

/** The category of a form, which is picked on a screen of its own. */
export function CategoryField({ category, onSelect, only }: CategoryFieldProps) {
  const label = t('budget.budget.select_category');
  const placeholder = t('budget.budget.select_category_placeholder');
  return (
    <View>
      <View aria-hidden pointerEvents="none">
        <MTextField
          editable={false}
          tabIndex={-1}
          label={label}
          value={category?.name ?? ''}
          placeholder={placeholder}
          lineWidth={0}
          renderRightAccessory={() => <Images.icArrowDown2 width={15} height={15} fill={Colors.black} />}
          style={[GlobalStyle.common.inputField, { fontSize: 14 }]}
          inputContainerStyle={GlobalStyle.common.inputContainer}
        />
      </View>
      {/* Over the field, and not around it: no button holds another control. */}
      <Pressable
        role="button"
        aria-label={`${label}, ${category?.name ?? placeholder}`}
        onPress={() =>
          navigate('BUDGETING_CATEGORY_LIST', { onSelect, theme: 'light', direction: category?.direction, only })
        }
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ pressed: { backgroundColor: '#FFFFFF99' } });
