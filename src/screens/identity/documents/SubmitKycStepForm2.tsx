import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SwitchMenu, Text } from '../../../components';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { AccountReducerEnums, store, updateReduxAction, useAccount, useCached, useProfile } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { usePageWidth } from '../parts/usePageWidth';
import { checkKeyError } from '../rejections';
import { documentOf, hasAllDocuments, hasInquiry, isAmerican } from '../rules';
import { type IdType, TYPE_OF_IDS } from '../tables';
import { StepFrame } from '../wizard/StepFrame';
import type { StepProps } from '../wizard/steps';
import { SubmitKYCDocumentUpload } from './SubmitKYCDocumentUpload';
import { VendorInquiry } from './VendorInquiry';

const storeType = (type: IdType) => store.dispatch(updateReduxAction(AccountReducerEnums.userKYCDocumentType, type));

/** A stored type can come from an older version: what it wants is read from the table. */
const typeOf = (stored: unknown) => TYPE_OF_IDS.find(({ key }) => key === (stored as IdType | undefined)?.key);

function Uploads({ logUserActivities, onChangeTab }: StepProps) {
  const navigation = useNavigation() as unknown as ScreenNavigation;
  const profile = useProfile();
  const isInquiryOn = hasInquiry(useAccount('systemConfig'));
  const errors = useCached(AccountReducerEnums.userKYCErrors);
  const stored = typeOf(useCached(AccountReducerEnums.userKYCDocumentType));
  const type = stored ?? TYPE_OF_IDS[0];
  const width = usePageWidth();
  useEffect(() => {
    if (!stored) storeType(TYPE_OF_IDS[0]);
  }, [stored]);

  const choose = (position: number) => {
    const chosen = TYPE_OF_IDS[position];
    if (chosen) storeType(chosen);
  };

  return (
    <StepFrame
      disabled={!hasAllDocuments(profile, type)}
      onNext={() => onChangeTab(isInquiryOn ? 2 : 1)}
      onBack={isInquiryOn ? () => onChangeTab(0) : undefined}
    >
      <Text value="kyc.document_type" style={styles.title} />
      <SwitchMenu
        theme="light"
        menus={TYPE_OF_IDS}
        activeMenu={TYPE_OF_IDS.indexOf(type)}
        onSelectType={choose}
        MenuWidth={width}
      />
      <Text value="kyc.guide_upload" style={styles.note} />
      {type.documents.map((slot) => {
        const rejection = checkKeyError({ key: slot.key, errors });
        const documentUploaded = documentOf(profile, slot.key);
        return (
          <SubmitKYCDocumentUpload
            key={slot.key}
            v={slot}
            isDone={Boolean(documentUploaded)}
            isError={Boolean(rejection)}
            errorMessage={rejection?.label}
            navigateDocument={() =>
              navigation.navigate('SUBMIT_KYC_UPLOAD_DOCUMENT', {
                ...slot,
                documentType: type,
                documentUploaded,
                isError: rejection,
                logUserActivities,
              })
            }
          />
        );
      })}
    </StepFrame>
  );
}

/** What proves who somebody is. */
export function SubmitKycStepForm2(props: StepProps) {
  const isUS = isAmerican(useProfile(), useAccount('infoLocation'));
  const isInquiryOn = hasInquiry(useAccount('systemConfig'));
  return isInquiryOn && !isUS ? <VendorInquiry {...props} /> : <Uploads {...props} />;
}

const styles = StyleSheet.create({
  title: { fontFamily: fontFamily.primary.semiBold, marginBottom: 10 },
  note: { fontSize: 13, lineHeight: 19, color: Colors.doveGray2, marginTop: 15, marginBottom: 12 },
});
