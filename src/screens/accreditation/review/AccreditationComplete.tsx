import { View } from 'react-native';
import { useAccreditation } from '../../../api';
import { Images } from '../../../assets/images';
import { Body, FilledButton, LoadFailed, LoadingPage, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { useAccount } from '../../../store';
import { useNarrow } from '../../../theme';
import { AccreditationCompleteStyle as styles } from './AccreditationCompleteStyle';
import { Rows } from './Rows';

/** The latest registration, as the platform has it. */
export function AccreditationComplete({ navigation }: ScreenProps) {
  const registration = useAccreditation();
  const isUS = useAccount('infoLocation')?.country_code === 'US';
  const { data } = registration;
  const button = [styles.button, useNarrow() && styles.wide];
  /** Whether anything was submitted isn't known after a failure. */
  const isSubmitted = data !== null && !(data === undefined && registration.failed);
  return (
    <Wrapper bgFull>
      <View style={styles.header}>
        {isSubmitted && <Images.imgCheck />}
        <Text
          role="heading"
          level={1}
          value={isSubmitted ? 'accreditation.confirm.title' : 'accreditation.title'}
          style={styles.title}
        />
      </View>
      <Body containerStyle={styles.panel}>
        {data !== undefined ? (
          <Rows registration={data ?? undefined} isUS={isUS} />
        ) : registration.failed ? (
          <LoadFailed message="common.error" onRetry={() => void registration.reload()} />
        ) : (
          <LoadingPage theme="light" />
        )}
        <View style={styles.buttons}>
          <FilledButton
            title="common.button.back"
            btnType="secondary"
            onPress={() => navigation.goBack()}
            style={button}
          />
          <FilledButton
            title="accreditation.resubmitting"
            onPress={() => navigation.navigate('ACCREDITATION', { accreditation: data ?? undefined })}
            style={button}
          />
        </View>
      </Body>
    </Wrapper>
  );
}
