import { Images } from '../../../assets/images';
import { ListEmpty } from '../../../components';
import { openLottery } from '../../../features';
import { t } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';

/** Stands where there are no tickets, and leads to where they come from. */
export const GetTickets = () => (
  <ListEmpty
    image={<Images.icGiftMissions.lottery_created width={80} height={80} />}
    description="lottery.picking.no_ticket"
    descParse={[
      {
        pattern: t('lottery.picking.no_ticket'),
        style: { color: Colors.mariner, textDecorationLine: 'underline' },
        onPress: () => openLottery(Route.LOTTERY_TERM),
      },
    ]}
  />
);
