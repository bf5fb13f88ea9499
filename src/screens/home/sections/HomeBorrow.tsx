import type { ReactNode } from 'react';
import { Text, WithBorrow } from '../../../components';
import type { TextKey } from '../../../i18n';
import { navigate, type PlainRoute } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { HomeCardItem } from '../parts/HomeCardItem';
import { HomeCardStyle } from '../parts/HomeCardStyle';
import { HomeCards } from '../parts/HomeCards';
import { HomeMainCard } from '../parts/HomeMainCard';
import { pictures } from '../pictures';

/** Not for customers in the United States. */
const Abroad = ({ screen, children }: { screen: PlainRoute; children: ReactNode }) => (
  <WithBorrow onNavigate={() => navigate(screen)} style={HomeCardStyle.fill}>
    {children}
  </WithBorrow>
);

const ShortSelling = ({ kind }: { kind: TextKey }) => (
  <Text numberOfLines={1} style={HomeCardStyle.title}>
    <Text value="short_selling.title" style={HomeCardStyle.title} />
    <Text value={kind} style={HomeCardStyle.kind} />
  </Text>
);

/** `minRate` is in percent a year. */
export const HomeBorrow = ({ minRate }: { minRate: number }) => (
  <HomeCards
    title="home.borrow"
    main={
      <HomeMainCard
        title="home.borrow_title"
        desc="home.borrow_desc"
        rateLabel="home.from"
        rate={minRate}
        ground={['#1F9E86', '#0B4F57']}
        picture={pictures.borrow}
        screen={Route.BORROW}
      />
    }
  >
    <Abroad screen={Route.CRYPTO_FUTURES}>
      <HomeCardItem title="home.crypto_future_title" desc="home.crypto_future_desc" picture={pictures.futures} />
    </Abroad>
    <HomeCardItem
      title="crypto_swap.title"
      desc="crypto_swap.desc"
      picture={pictures.swap}
      screen={Route.CRYPTO_SWAP_GROUP}
    />
    <Abroad screen={Route.SHORT_SELLING_ADVANCE}>
      <HomeCardItem
        title={<ShortSelling kind="short_selling.advance_1" />}
        desc="short_selling.advance_desc"
        picture={pictures.shortAdvance}
      />
    </Abroad>
    <Abroad screen={Route.SHORT_SELLING_BASIC}>
      <HomeCardItem
        title={<ShortSelling kind="short_selling.simple" />}
        desc="short_selling.basic_desc"
        picture={pictures.shortSimple}
      />
    </Abroad>
  </HomeCards>
);
