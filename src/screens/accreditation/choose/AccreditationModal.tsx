import { Pressable, View } from 'react-native';
import type { AccreditationRegistration } from '../../../api';
import { Images } from '../../../assets/images';
import { ModalLayer, Text } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { Colors } from '../../../theme';
import { ACCREDITATION_TYPE, ASSETS, INCOME } from '../records';
import { AccreditationStyle as styles } from './AccreditationStyle';
import type { Method } from './methods';

interface AccreditationModalProps {
  visible: boolean;
  item?: Method;
  onClose: () => void;
  accreditation?: AccreditationRegistration;
}

/** How the chosen accreditation can be proved. */
export function AccreditationModal({ visible, item, onClose, accreditation }: AccreditationModalProps) {
  const isIncome = item?.value === ACCREDITATION_TYPE.INCOME;
  return (
    <ModalLayer visible={visible} label={item && t(item.title)} backdropOpacity={0.7} onBackdropPress={onClose}>
      <View pointerEvents="box-none" style={styles.sheetFrame}>
        {item && (
          <View style={styles.sheet}>
            <View style={styles.sheetHeader}>
              <View style={styles.square} />
              <View style={styles.sheetTitles}>
                <Text role="heading" value={item.title} style={styles.sheetTitle} />
                <Text value={item.label} style={styles.sheetLabel} />
              </View>
              <Pressable
                role="button"
                aria-label={t('common.button.close')}
                onPress={onClose}
                style={({ pressed }) => [styles.square, pressed && styles.pressed]}
              >
                <Images.icClose width={16} height={16} fill={Colors.black} />
              </Pressable>
            </View>
            <Text value="accreditation.assets.provide" style={styles.provide} />
            {(isIncome ? INCOME : ASSETS).map((option) => (
              <Pressable
                key={`accreditation-item-${option.field_id}`}
                role="button"
                onPress={() => {
                  onClose();
                  navigate(isIncome ? 'ACCREDITATION_INCOME' : 'ACCREDITATION_ASSETS', { item: option, accreditation });
                }}
                style={({ pressed }) => [styles.option, pressed && styles.pressed]}
              >
                <Text value={option.label} style={styles.optionText} />
                <Images.icArrowRight width={14} height={14} fill={Colors.gray90} />
              </Pressable>
            ))}
          </View>
        )}
      </View>
    </ModalLayer>
  );
}
