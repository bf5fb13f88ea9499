import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  addEventToGA,
  type CaptchaHandle,
  GOOGLE_CAPTCHA_ERROR_CODE,
  type NFTItem,
  NFTRewardServices,
  useNFTRecord,
  useOrder,
} from '../../../api';
import { Images } from '../../../assets/images';
import { Avatar, BottomSheetModal, FilledButton, GoogleCaptcha, Image, Text } from '../../../components';
import { shareLink } from '../../../components/buttons/sharing';
import { useReturn } from '../../../components/pages/hooks';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { tellLostAnswer } from '../../../features';
import { navigate } from '../../../navigation/navigationRef';
import { settings } from '../../../settings';
import { Form, setToast, tellDone, useProfile } from '../../../store';
import { DATE_FORMAT, LIMIT_RETRY_TIME, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { NFTRewardPlayVideo } from '../parts/NFTRewardPlayVideo';
import { openNFTs } from '../parts/openNFTs';
import { RenderInformation, RewardBadge, RewardTitle } from '../parts/RewardHead';
import { getUrlVideo, nameOf } from '../parts/rewards';
import { InfoUnique, InfoUniqueInfo, Separator } from './InfoUnique';
import { NFTRewardItemWithdraw, transferForm } from './NFTRewardItemWithdraw';

const dateText = (date?: string) => Utils.formatDate(date, `${DATE_FORMAT} hh:mm:ss A`) || '-';

/** The way to what an NFT is. */
const GroupQA = () => (
  <View>
    <Separator />
    <Pressable
      role="button"
      onPress={() => navigate(Route.NFT_REWARD_GROUP, { screen: Route.NFT_WHATNFT })}
      style={({ pressed }) => [styles.questions, pressed && styles.pressed]}
    >
      <Text value="nft_reward.faq.what_an_nft_title" style={styles.question} />
      <Text value="nft_reward.faq.title" style={[styles.question, styles.right]} />
    </Pressable>
    <Separator />
  </View>
);

/** An NFT that can be sent to a wallet, and the sheet in which its address is given. */
function Transfer({ item, onSent }: { item: NFTItem; onSent: () => void }) {
  const saved = useNFTRecord('cryptoAddress');
  const sheet = useRef<BottomSheetModalHandle>(null);
  const captcha = useRef<CaptchaHandle>(null);
  const retries = useRef({ left: LIMIT_RETRY_TIME });
  const isScanning = useRef(false);
  const { busy, send } = useOrder();
  const open = () => {
    isScanning.current = false;
    sheet.current?.open();
  };
  // A scanner that was closed has read nothing: the customer goes on where they were.
  useReturn(() => isScanning.current && open());

  const transfer = ({ receiver_address }: { receiver_address?: string }) =>
    send(NFTRewardServices.transfer(item, receiver_address ?? '', captcha.current, retries.current), (outcome) => {
      sheet.current?.close();
      if (outcome.result !== 'refused') onSent();
      if (outcome.result === 'done') {
        tellDone('nft_reward.withdraw_success');
        return;
      }
      if (outcome.result === 'unknown') {
        tellLostAnswer({ des: 'nft_reward.no_answer_transfer', see: 'nft_reward.see_nfts', open: openNFTs });
        return;
      }
      const isCaptcha = Number(Utils.getErrorResponseCode(outcome.error)) === GOOGLE_CAPTCHA_ERROR_CODE;
      setToast({ message: outcome.message, no_send_report: isCaptcha });
    });

  return (
    <>
      <FilledButton title="nft_reward.btn_withdraw" btnType="secondary" onPress={open} style={styles.button} />
      <Form name={transferForm} onSubmit={transfer}>
        <BottomSheetModal ref={sheet} label="nft_reward.btn_withdraw" disableDropCancel={busy}>
          <NFTRewardItemWithdraw
            item={item}
            saved={saved}
            isBusy={busy}
            onOpenWithdraw={open}
            onClose={() => {
              isScanning.current = true;
              sheet.current?.close();
            }}
          />
        </BottomSheetModal>
      </Form>
      <GoogleCaptcha ref={captcha} />
    </>
  );
}

async function onShare(hash: string) {
  addEventToGA('nftShare');
  const outcome = await shareLink(getUrlVideo(hash));
  if (outcome?.shared && outcome.by) addEventToGA(outcome.by);
}

/** All that is known of an NFT, and what can be done with it. */
export function NFTRewardDetailChild({ item }: { item: NFTItem }) {
  const profile = useProfile();
  const info = useNFTRecord('info');
  /** The list as it was when the NFT was sent: only the next one tells what has become of it. */
  const [sentIn, setSentIn] = useState<unknown>();
  const { reward, status } = item;
  const name = Utils.getUserName(profile);
  return (
    <View style={styles.body}>
      <RewardBadge type={reward.type} />
      <RewardTitle {...reward} />
      <RenderInformation description={reward.description} />
      <GroupQA />
      <NFTRewardPlayVideo source={reward.ipfs_hash} label={`${reward.name}, ${reward.title}`} />
      <InfoUnique item={item} />
      <View style={styles.row}>
        <FilledButton
          title="nft_reward.btn_share"
          onPress={() => void onShare(reward.ipfs_hash ?? '')}
          style={styles.button}
        />
        {status === 'minted' && sentIn !== info && <Transfer item={item} onSent={() => setSentIn(info)} />}
      </View>
      <Separator />
      <View style={styles.people}>
        <View style={styles.person}>
          <Image aria-hidden source={Images.nft.artist} style={styles.artist} />
          <View style={styles.names}>
            <Text originalValue={settings.NFT_ARTIST} numberOfLines={1} style={styles.name} />
            <Text value="nft_reward.astist" style={styles.role} />
          </View>
        </View>
        <View style={styles.person}>
          <Avatar name={profile?.UserName} img={profile?.AvatarURL} size={40} />
          <View style={styles.names}>
            <Text originalValue={`@${name}`} numberOfLines={1} style={styles.name} />
            <Text value="nft_reward.owner" style={styles.role} />
          </View>
        </View>
      </View>
      <Separator />
      <Text role="heading" value="nft_reward.info_detail" style={styles.heading} />
      <InfoUniqueInfo label="nft_reward.info_nft_reward" value={nameOf(reward.type) || '-'} />
      <InfoUniqueInfo label="nft_reward.desc_sign_up_date" value={dateText(item.signup_date)} />
      <InfoUniqueInfo label="nft_reward.desc_kyc_date" value={dateText(item.kyc_date)} />
      <InfoUniqueInfo label="nft_reward.desc_nft_reward" value={dateText(item.created_at)} />
    </View>
  );
}

const { bold, semiBold } = fontFamily.primary;

const styles = StyleSheet.create({
  body: { rowGap: 16 },
  questions: {
    minHeight: 48,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
    paddingVertical: 8,
  },
  pressed: { opacity: 0.6 },
  question: { flexShrink: 1, fontFamily: bold, fontSize: 11, lineHeight: 16, textTransform: 'uppercase' },
  right: { textAlign: 'right' },
  row: { flexDirection: 'row', columnGap: 12 },
  button: { flex: 1 },
  people: { flexDirection: 'row', flexWrap: 'wrap', gap: 14 },
  person: { flexGrow: 1, flexBasis: 140, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  artist: { width: 40, height: 40, borderRadius: 20 },
  names: { flexShrink: 1 },
  name: { fontFamily: semiBold, lineHeight: 20 },
  role: { fontSize: 12, lineHeight: 17, color: Colors.doveGray2 },
  heading: { fontFamily: bold, fontSize: 16, lineHeight: 22 },
});
