import { bolt, target } from '../../../assets/images/art/signs';
import { thing } from '../../../assets/images/ink';
import { HorizontalHeader, MenuScreen } from '../../../components';
import { t } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';

const modes = [
  {
    title: 'short_selling.advance_1',
    color: '#2FA311',
    label: 'short_selling.title',
    desc: 'short_selling.advance_desc',
    route: Route.SHORT_SELLING_ADVANCE,
    Picture: thing(target, 84),
  },
  {
    title: 'short_selling.simple',
    color: '#4A90E2',
    label: 'short_selling.title',
    desc: 'short_selling.basic_desc',
    route: Route.SHORT_SELLING_BASIC,
    Picture: thing(bolt, 84),
  },
] as const;

/** The two ways to sell a coin short. */
export const ShortSellingMenu = () => (
  // The words also stand behind others, and begin with a blank.
  <MenuScreen
    header={<HorizontalHeader heading="short_selling.title" />}
    menus={modes.map((mode) => ({ ...mode, title: t(mode.title).trim() }))}
  />
);
