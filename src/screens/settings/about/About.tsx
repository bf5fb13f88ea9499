import type { ScreenProps } from '../../../components/pages/screen';
import { NavigationEnumTypes as Route } from '../../../tables';
import type { SettingMenuItem } from '../parts/SettingListItem';
import { SettingMenu } from '../parts/SettingMenu';

const items: SettingMenuItem[] = [
  { title: 'account.our_story.title', des: 'account.our_story.desc', screen: Route.OUR_STORY },
  { title: 'account.blog.title', des: 'account.blog.desc', screen: Route.BLOG },
  {
    title: 'account.pricing_service_times.title',
    des: 'account.pricing_service_times.desc',
    screen: Route.PRICING_SERVICE,
  },
  { title: 'account.privacy', screen: Route.PRIVACY },
  { title: 'help_support.title', des: 'help_support.desc', screen: Route.HELP_SUPPORT },
];

/** What there is to read about the platform, and the way to its help. */
export const About = ({ navigation }: ScreenProps) => (
  <SettingMenu title="account.about" items={items} navigation={navigation} />
);
