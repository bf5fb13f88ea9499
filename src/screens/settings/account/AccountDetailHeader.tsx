/*
 * Shows the customer's picture, name and verification badge, and lets the picture be replaced. A
 * picked file goes from UploadFiles to upload, which sends it as an order and then decides from
 * the outcome, and if need be from a freshly read profile, whether to report success. The shown
 * data comes from the profile in the store, while busy from useOrder covers the picture for as
 * long as the order runs.
 */
import { View } from 'react-native';
import { AccountOrders, AuthServices, useOrder } from '../../../api';
import { Images } from '../../../assets/images';
import { ActivityIndicator, Avatar, Text, UploadFiles } from '../../../components';
import type { PickedFile } from '../../../components/fields/filePickers';
import { tellDone, tellPlainly, useProfile } from '../../../store';
import { Colors } from '../../../theme';
import { AccountDetailStyle as styles } from './AccountDetailStyle';
import { BadgeVerifyKYCStatus } from './BadgeVerifyKYCStatus';

/** Who this is: the picture, which can be changed, the name, and whether they have proved it. */
export function AccountDetailHeader() {
  const profile = useProfile();
  const { busy, send } = useOrder();

  const upload = ({ name, base64 = '' }: PickedFile) =>
    send(AccountOrders.changePicture(name, base64), async ({ result }) => {
      // A refused order changed nothing, so the profile is read again just for the other outcomes.
      // A failed read gives undefined and leaves the decision to the result alone.
      const next = result === 'refused' ? undefined : await AuthServices.getUserProfile().catch(() => undefined);
      // An answer can get lost on its way: each picture has an address of its own.
      const isDone = result === 'done' || (next !== undefined && next.AvatarURL !== profile?.AvatarURL);
      // With an unknown result, a new AvatarURL counts as success; the same one, or no profile at
      // all, counts as an error.
      isDone ? tellDone() : tellPlainly('common.error');
    });

  return (
    <View style={styles.header}>
      <UploadFiles
        title="account_detail.change_picture"
        loading={busy}
        onChange={(file) => void upload(file)}
        component={
          <View>
            <Avatar
              img={profile?.AvatarURL}
              name={profile?.FullName}
              size={100}
              color={Colors.blueRibbon}
              textStyle={styles.initials}
            />
            {busy && (
              <View style={styles.uploading}>
                <ActivityIndicator color={Colors.white} />
              </View>
            )}
            <View style={styles.camera}>
              <Images.icCamera width={16} height={16} stroke={Colors.blueRibbon} />
            </View>
          </View>
        }
      />
      <Text originalValue={profile?.FullName || profile?.Email} style={styles.fullName} />
      {profile && <BadgeVerifyKYCStatus level={profile.VerifiedLevel} />}
    </View>
  );
}
