import { View } from 'react-native';
import { SwitchMenu, Text } from '../../../components';
import { changeField, useFormValue } from '../../../store';
import { Reason } from '../parts/Reason';
import { usePageWidth } from '../parts/usePageWidth';
import { updateErrors, useRejection } from '../rejections';
import { GENDERS } from '../tables';
import { FORM_SUBMIT_KYC_STEP_1 as form } from './personal';
import { SubmitKYCStepForm1Style as styles } from './SubmitKYCStepForm1Style';

const menus = GENDERS.map(({ key, title }) => ({ key: String(key), title }));

export function GenderField() {
  const gender = useFormValue(form, 'Gender');
  const rejection = useRejection('gender');
  const width = usePageWidth();
  const choose = (position: number) => {
    const key = GENDERS[position]?.key;
    changeField(form, 'Gender', key);
    updateErrors('gender');
  };
  return (
    <View style={styles.group}>
      <Text value="kyc.gender" style={[styles.label, rejection && styles.wrong]} />
      <SwitchMenu
        theme="light"
        menus={menus}
        activeMenu={GENDERS.findIndex(({ key }) => key === gender)}
        onSelectType={choose}
        MenuWidth={width}
      />
      <Reason text={rejection?.label} />
    </View>
  );
}
