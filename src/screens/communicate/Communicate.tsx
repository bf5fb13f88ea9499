import { crowd } from '../../assets/images/art/life';
import { bubble } from '../../assets/images/art/signs';
import { thing } from '../../assets/images/ink';
import { HorizontalHeader, MenuScreen, MyLogo } from '../../components';
import { Notification } from '../../features';
import { NavigationEnumTypes as Route } from '../../tables';

const places = [
  {
    label: 'communicate.live_chat',
    desc: 'communicate.live_chat_desc',
    route: Route.CHAT_SUPPORT,
    ground: ['#3C74F2', '#1A349F'],
    Picture: thing(bubble('@mint'), 84),
  },
  {
    label: 'communicate.community',
    desc: 'communicate.community_desc',
    route: Route.COMMUNITY,
    ground: ['#7A64F0', '#3A2A9E'],
    Picture: thing(crowd, 84),
  },
] as const;

/** Where people talk: to the support team, and to each other. */
export const Communicate = () => (
  <MenuScreen
    header={<HorizontalHeader visibleButtonBack={false} left={<MyLogo size={30} />} right={<Notification />} />}
    heading="communicate.title"
    menus={places}
  />
);
