/*
 * Lays out the buttons of the kit side by side in one group: the kinds, then disabled and loading
 * states, an overlong title, an icon, and the link, social and swipe variants. No handler is
 * passed, so the samples are for looking at.
 */
import { Images } from '../../../assets/images';
import { AuthSocial, FilledButton, Link, SwipeButton } from '../../../components';
import { Colors } from '../../../theme';
import { Group } from '../widgets/Group';

export function Buttons() {
  // Titles are partly text keys and partly plain sentences. Disabled and loading are shown for the
  // default and the secondary kind, as these are separate properties from btnType.
  return (
    <Group name="Buttons">
      <FilledButton title="common.button.confirm" />
      <FilledButton title="common.button.share" btnType="secondary" />
      <FilledButton title="common.button.share" btnType="secondary" disabled />
      <FilledButton title="common.button.share" btnType="secondary" loading />
      <FilledButton title="common.button.cancel" btnType="cancel" />
      <FilledButton title="common.button.delete" btnType="danger" />
      <FilledButton title="common.button.review" btnType="success" />
      <FilledButton title="common.button.confirm" disabled />
      <FilledButton title="common.button.confirm" loading />
      <FilledButton title="A title that is a good deal longer than the button is wide, as some of them are" />
      <FilledButton title="common.button.share" icon={<Images.icUpload width={18} height={18} fill={Colors.white} />} />
      <Link text="common.enabled_user_confirmation" />
      <AuthSocial />
      <SwipeButton title="Swipe to send $120.00" />
    </Group>
  );
}
