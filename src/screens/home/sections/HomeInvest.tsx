import { NavigationEnumTypes as Route } from '../../../tables';
import { HomeCardItem } from '../parts/HomeCardItem';
import { HomeCards } from '../parts/HomeCards';
import { HomeMainCard } from '../parts/HomeMainCard';
import { pictures } from '../pictures';

/** `maxRate` is in percent a year. */
export const HomeInvest = ({ maxRate }: { maxRate: number }) => (
  <HomeCards
    title="home.invest"
    main={
      <HomeMainCard
        title="home.invest_title"
        desc="home.invest_desc"
        rateLabel="home.up_to"
        rate={maxRate}
        ground={['#3C74F2', '#1A349F']}
        picture={pictures.lendUSD}
        screen={Route.INVEST}
      />
    }
  >
    <HomeCardItem
      title="home.lend_crypto_title"
      desc="home.lend_crypto_desc"
      picture={pictures.lendCrypto}
      screen={Route.CRYPTO_INVEST}
    />
    <HomeCardItem
      title="home.lending_lottery_title"
      desc="home.lending_lottery_desc"
      picture={pictures.lottery}
      screen={Route.LOTTERY}
    />
    <HomeCardItem
      title="home.investment_plan_title"
      desc="home.investment_plan_desc"
      picture={pictures.plan}
      screen={Route.PERIODIC_INVESTMENT_CALCULATOR}
    />
    <HomeCardItem
      title="home.2nd_market_title"
      desc="home.2nd_market_desc"
      picture={pictures.market}
      screen={Route.PRO}
    />
  </HomeCards>
);
