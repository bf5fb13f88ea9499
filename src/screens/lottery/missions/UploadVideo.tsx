import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  type CaptchaHandle,
  isSettled,
  LotteryMissionServices,
  type Testimonial,
  useOrder,
  useTestimonial,
} from '../../../api';
import { Images } from '../../../assets/images';
import { FilledButton, GoogleCaptcha, OutlinedTextField, Text } from '../../../components';
import { type PickedFile, pickImageAsync } from '../../../components/fields/filePickers';
import { countShare } from '../../../features';
import { t } from '../../../i18n';
import { setToast, tellDone } from '../../../store';
import { LIMIT_RETRY_TIME, LOTTERY_INVITE } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { linkRegex, Utils } from '../../../utils';
import { MissionCompleted } from './MissionCompleted';
import type { LotteryMission } from './missions';
import { styles as shared } from './styles';
import { Waiting } from './Waiting';

const group = 'lottery.missions.upload_video';

const Submitted = ({ testimonial, tickets }: { testimonial: Testimonial; tickets: number }) => (
  <MissionCompleted
    data={{ tickets, at: testimonial.at }}
    {...(!testimonial.isApproved && {
      title: `${group}.submit_process_title`,
      desc: `${group}.submit_process_desc`,
    })}
  />
);

/** What somebody thinks of the platform, on film. */
export function UploadVideo({ item }: { item: LotteryMission }) {
  const testimonial = useTestimonial();
  const captcha = useRef<CaptchaHandle>(null);
  const retries = useRef({ left: LIMIT_RETRY_TIME });
  const [link, setLink] = useState('');
  const [file, setFile] = useState<PickedFile>();
  const [linkError, setLinkError] = useState<string>();
  const [error, setError] = useState<string>();
  const { busy, send } = useOrder();

  if (!isSettled(testimonial)) return <Waiting />;
  if (testimonial.data) {
    return (
      <View style={shared.view}>
        <Submitted testimonial={testimonial.data} tickets={item.tickets} />
      </View>
    );
  }

  const choose = () => {
    countShare(LOTTERY_INVITE, 'mission_recordvideo');
    void pickImageAsync(setFile, { mediaType: 'video', base64: false });
  };
  const submit = () => {
    countShare(LOTTERY_INVITE, 'mission_uploadvideo');
    const typed = link.trim();
    const isWrong = typed !== '' && !linkRegex.test(typed.toLowerCase());
    setError(typed || file ? undefined : `${group}.link_required`);
    setLinkError(isWrong ? `${group}.link_invalid` : undefined);
    if (isWrong || !(typed || file)) return;
    if (typed) countShare(LOTTERY_INVITE, 'mission_entervideolink');
    const chosen = file && { name: file.name, type: file.type, uri: file.uri, file: file.original?.file };
    void send(
      LotteryMissionServices.handIn({ link: typed, file: chosen, captcha: captcha.current, retries: retries.current }),
      async (outcome) => {
        if (outcome.result === 'done') tellDone();
        else setToast({ message: outcome.message });
        await testimonial.reload();
      },
    );
  };

  return (
    <View style={shared.view}>
      <Text role="heading" level={3} value={`${group}.submit_title`} style={shared.title} />
      <Text value={`${group}.submit_desc`} style={shared.desc} />
      <OutlinedTextField
        label={`${group}.link`}
        value={link}
        onChange={setLink}
        isError={Boolean(linkError)}
        errorMessage={linkError}
        onSubmitEditing={submit}
        inputTextStyle={{ autoCapitalize: 'none', autoCorrect: false, inputMode: 'url' }}
      />
      <Text value={`${group}.or_file`} style={styles.or} />
      {file && (
        <View style={styles.file}>
          <Text originalValue={Utils.decoded(file.name)} numberOfLines={2} style={styles.name} />
          <Pressable
            role="button"
            aria-label={t('lottery.missions.remove')}
            onPress={() => setFile(undefined)}
            style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
          >
            <Images.icClose width={11} height={11} fill={Colors.doveGray2} />
          </Pressable>
        </View>
      )}
      <Pressable role="button" onPress={choose} style={({ pressed }) => [styles.box, pressed && styles.pressed]}>
        <Images.icUpload width={28} height={28} fill="#0344C8" />
        <Text value={`${group}.choose_file`} style={styles.boxText} />
      </Pressable>
      <FilledButton title="common.button.submit" loading={busy} onPress={submit} style={styles.submit} />
      {error && <Text role="alert" value={error} style={styles.error} />}
      <GoogleCaptcha ref={captcha} />
    </View>
  );
}

const styles = StyleSheet.create({
  or: { marginVertical: 12, fontSize: 13, lineHeight: 18, textAlign: 'center', color: Colors.doveGray2 },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 10,
    paddingLeft: 14,
    borderRadius: 22,
    backgroundColor: '#F1F3F8',
  },
  name: { flex: 1, fontSize: 13, lineHeight: 18 },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  box: {
    minHeight: 96,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#868D9C',
  },
  boxText: { fontFamily: fontFamily.primary.medium, fontSize: 13, color: '#0344C8' },
  submit: { marginTop: 16 },
  error: { marginTop: 10, textAlign: 'center', color: '#B3211F' },
});
