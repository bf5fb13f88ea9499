import { useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { AuthServices, IdentityServices, useOrder } from '../../../api';
import { Images } from '../../../assets/images';
import {
  BottomSheetModal,
  ConfirmOrderItem1,
  FilledButton,
  HeaderModalTitle,
  HorizontalHeader,
  OutlinedTextField,
  Text,
  Wrapper,
} from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { PhoneNumber } from '../../../features';
import { type TextKey, t } from '../../../i18n';
import { tellDone, tellPlainly, useProfile } from '../../../store';
import { Colors } from '../../../theme';
import { detailsOf } from './details';
import { SubmitKYCDetailStyle as styles } from './SubmitKYCDetailStyle';

/** What the platform knows of who somebody is. `isProcessing`: it is still being looked at. */
export function SubmitKYCDetail({ route }: ScreenProps<{ isProcessing?: boolean } | undefined>) {
  const isProcessing = route.params?.isProcessing ?? false;
  const profile = useProfile();
  const sheet = useRef<BottomSheetModalHandle>(null);
  const [name, setName] = useState('');
  /** What could not be saved is still there when the sheet opens again. */
  const isUnsaved = useRef(false);
  const { busy, send } = useOrder();

  const openUpdate = () => {
    if (!isUnsaved.current) setName(profile?.MiddleName ?? '');
    sheet.current?.open();
  };
  const save = () => {
    sheet.current?.close();
    void send(IdentityServices.saveMiddleName(name), (outcome) => {
      isUnsaved.current = outcome.result !== 'done';
      if (outcome.result !== 'refused') void AuthServices.getUserProfile().catch(() => undefined);
      outcome.result === 'done' ? tellDone() : tellPlainly(outcome.message);
    });
  };

  const Sign = isProcessing ? Images.icSetting : Images.icVerifiedKYC;
  const { person, taxes, home } = detailsOf(profile);
  const heading = (text: TextKey) => <Text role="heading" value={text} style={styles.heading} />;
  const row = ({ label, value }: (typeof person)[number]) => (
    <ConfirmOrderItem1 key={label} label={label} value={value} />
  );
  return (
    <Wrapper bgImage={null}>
      <HorizontalHeader />
      <View style={styles.page}>
        <View style={styles.header}>
          <Sign
            width={isProcessing ? 20 : undefined}
            height={isProcessing ? 20 : undefined}
            fill={Colors.fuscousGray}
          />
          <Text
            role="heading"
            level={1}
            value={isProcessing ? 'kyc.detail_title_progressing' : 'kyc.detail_title'}
            style={styles.title}
          />
        </View>
        {heading('kyc.detail_person')}
        {person.slice(0, 1).map(row)}
        <ConfirmOrderItem1
          label="kyc.middle_name"
          value={profile?.MiddleName || t('kyc.detail_none')}
          rightButton={
            !isProcessing && (
              <Pressable
                role="button"
                aria-label={`${t('common.button.edit')}: ${t('kyc.middle_name')}`}
                disabled={busy}
                onPress={openUpdate}
                style={({ pressed }) => [styles.edit, (pressed || busy) && styles.pressed]}
              >
                <Images.icPencil width={16} height={16} fill={Colors.gray90} />
              </Pressable>
            )
          }
        />
        {person.slice(1).map(row)}
        {heading('kyc.detail_taxes')}
        {taxes.map(row)}
        {heading('kyc.detail_home')}
        <PhoneNumber isEdit theme="light" phone={profile?.PhoneNumber} />
        {home.map(row)}
      </View>
      <BottomSheetModal ref={sheet} theme="light">
        <HeaderModalTitle title="kyc.middle_name" theme="light" />
        <View style={styles.sheet}>
          <OutlinedTextField label="kyc.middle_name" value={name} onChange={setName} />
          <FilledButton title="common.button.confirm" onPress={save} />
        </View>
      </BottomSheetModal>
    </Wrapper>
  );
}
