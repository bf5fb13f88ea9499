/*
 * Builds the help menu and puts the company block under it. Each entry either names a screen, with
 * its parameters where it needs some, or carries a link for mail or phone, and SettingMenu draws
 * them. Entries that depend on a setting are spread in from an array that is empty when the
 * setting is missing.
 */
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { settings } from '../../../settings';
import { EMAIL_SUPPORT, NavigationEnumTypes as Route, VERSION_APP } from '../../../tables';
import type { SettingMenuItem } from '../parts/SettingListItem';
import { SettingMenu } from '../parts/SettingMenu';
import { Company } from './Company';

/**
 * DOMAIN_URL has to end with a slash, since the support path is appended directly. The phone
 * number is shown with its spaces but dialled without them: "12 34 56" gives "tel:123456".
 */
const { HELP_DESK_URL, SUPPORT_PHONE, DOMAIN_URL } = settings;

/** All ways to an answer. What this build has no address for is left out. */
const getItems = (): SettingMenuItem[] => [
  ...(HELP_DESK_URL
    ? [
        {
          title: 'help_support.f_a',
          screen: Route.FAQS,
          screenOption: { url: HELP_DESK_URL, title: 'help_support.f_a' },
        },
      ]
    : []),
  {
    title: 'help_support.support_center',
    screen: Route.FAQS,
    screenOption: { url: `${DOMAIN_URL}help-and-support`, title: 'help_support.support_center' },
  },
  { title: 'help_support.email', des: EMAIL_SUPPORT, link: `mailto:${EMAIL_SUPPORT}` },
  ...(SUPPORT_PHONE
    ? [
        {
          title: 'help_support.contact_us',
          des: `${SUPPORT_PHONE}\n${t('help_support.working_times')}`,
          link: `tel:${SUPPORT_PHONE.replaceAll(' ', '')}`,
        },
      ]
    : []),
  { title: 'help_support.chat', screen: Route.CHAT_SUPPORT },
  {
    title: 'help_support.version',
    des: t('setting.about_us.version_app', { version_app: VERSION_APP }),
    screen: Route.ABOUT_VERSION,
  },
];

/**
 * The entries are built at each drawing, so their translated parts are looked up anew and not
 * fixed when the module loads.
 */
export const HelpSupport = ({ navigation }: ScreenProps) => (
  <SettingMenu title="help_support.title" items={getItems()} navigation={navigation}>
    <Company />
  </SettingMenu>
);
