/*
 * Shows cards, rows, banners and other small pieces with sample data, sorted into named Groups.
 * Most of the data is built once when the module loads and handed down as props. State is needed
 * in just one place, the row of terms, which keeps its own so that a press there doesn't render
 * the whole sheet again. The drawer is opened through a ref.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { FilledButton, Text } from '../../../components';
import { Card } from '../../../components/cards/card';
import { ConfirmOrderItem, ConfirmOrderItem1 } from '../../../components/cards/confirmOrderItem';
import { PromotionBanner } from '../../../components/cards/promotionBanner';
import { PromotionCard } from '../../../components/cards/promotionCard';
import { PromotionCountDown } from '../../../components/cards/promotionCountDown';
import { BalanceTitle } from '../../../components/display/balanceTitle';
import { QRCode } from '../../../components/display/qrCode';
import { UploadFiles } from '../../../components/fields/uploadFiles';
import { Accordion } from '../../../components/lists/accordion';
import { FAQs } from '../../../components/lists/faqs';
import { NewOrderItem } from '../../../components/lists/historyItem';
import { OverviewHistoryItem } from '../../../components/lists/overviewHistoryItem';
import { Drawer, type DrawerHandle } from '../../../components/sheets/drawer';
import { PhoneNumber } from '../../../features/account/phoneNumber';
import {
  MembershipButton,
  MembershipCard,
  SecondMarketCard,
} from '../../../features/account/referralPromotion/banners';
import { TrustPilotSubmit } from '../../../features/account/trustPilotSubmit';
import { WrapSuspendWithdrawalEmail } from '../../../features/account/wrapSuspendWithdrawalEmail';
import { AccountActivityDetailItem, HistoryItemHeader } from '../../../features/history/activityItem';
import { CreditBalance } from '../../../features/orders/creditBalance';
import { COLOR_TYPE } from '../../../tables';
import { Group } from './Group';

/**
 * The const assertion keeps flexDirection as the literal 'row'; widened to string, it wouldn't fit
 * the style of a View.
 */
const row = { flexDirection: 'row', gap: 10 } as const;
/**
 * Turns a number of days from now into an ISO string in UTC; a negative number lies in the past. A
 * day counts as 24 hours, or 86,400,000 milliseconds, so inDays(12) adds 1,036,800,000. Counting
 * from the present keeps the samples from running out as time passes.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
/**
 * The two entries differ in shape on purpose of the display: one has name and to_date, the other
 * Name and ToDate, with a key and no description. Keep both spellings, so that the banner is seen
 * with each. Their dates are fixed when the module loads, not at each render.
 */
const promotions = [
  {
    name: 'Lend 90 days',
    description: 'Earn 1% more on every new term that you open this month.',
    to_date: inDays(12),
  },
  { Name: 'Borrow against your coins at a rate that nobody else has', key: 'borrow', ToDate: inDays(40) },
];
/**
 * The questions share one answer, except the one that starts with "Where": it gets the text "Go
 * blog" and the target BLOG, while navigate stays undefined for the other three. Changing the
 * first word of that title would therefore also take away its link.
 */
const questions = ['What is a badge?', 'How do I earn one?', 'When is it paid?', 'Where can I read more?'].map(
  (title) => ({
    title,
    des: title.startsWith('Where')
      ? 'Go blog'
      : 'An answer of one or two sentences, which can also run over several lines.',
    navigate: title.startsWith('Where') ? ('BLOG' as const) : undefined,
  }),
);
/**
 * Spread into several items below, each adding its own colour. The const assertion keeps both keys
 * as literal types instead of plain strings. The failed sample does without it and casts its label
 * to never, which lets a plain text pass where the type asks for something narrower.
 */
const status = {
  label: 'account_activity_detail.status.done.label',
  desc: 'account_activity_detail.status.done.desc',
} as const;

/**
 * Three cards of which one is active. A card doesn't share its state with its parts, so the same
 * comparison is passed to the card, its header, its footer and both texts; leaving one out would
 * give that part no active state.
 */
const Terms = () => {
  // Holds the number of days and not an index, so it must be one of 30, 90 or 180 for a card to be
  // active.
  const [term, setTerm] = useState(30);
  return (
    <View style={{ flexDirection: 'row' }}>
      {[30, 90, 180].map((days) => (
        <Card key={days} isActive={term === days} onPress={() => setTerm(days)}>
          <Card.Header isActive={term === days}>
            <Card.Text isActive={term === days} value={`${days} days`} />
          </Card.Header>
          <Card.Footer isActive={term === days}>
            <Card.Text isActive={term === days} value="6.5%" />
          </Card.Footer>
        </Card>
      ))}
    </View>
  );
};

/**
 * Some samples are worked out at each render: the promotion card runs from three days ago to nine
 * days ahead, so it is always under way, and the market card ends 45 days from now, given in
 * milliseconds instead of an ISO string. The wide Group of promotions has no side padding, so the
 * banner sets 20 on its left by itself.
 */
export function Cards() {
  // Null until the Drawer has mounted, hence the optional call in the button that opens it.
  const drawer = useRef<DrawerHandle>(null);
  return (
    <>
      <Group name="Confirmation rows">
        <ConfirmOrderItem item={{ label: 'common.amount', value: '$1,234.50' }} />
        <ConfirmOrderItem item={{ label: 'Fee', value: 0, des: 'What the network takes.' }} />
        <ConfirmOrderItem1 label="Address" value="0x71C7656EC7ab88b098defB751B7401B5f6d8976F" isCopy />
      </Group>
      <Group name="Detail header and rows">
        <HistoryItemHeader label="Deposit" value="$500" statusItem={{ ...status, color: COLOR_TYPE.DONE }} />
        <HistoryItemHeader label="Withdrawal" value="$20" statusItem={{ ...status, color: COLOR_TYPE.PROCESSING }} />
        <HistoryItemHeader
          label="Transfer"
          value="$7"
          statusItem={{ label: 'Failed' as never, color: COLOR_TYPE.FAILED }}
        />
        <AccountActivityDetailItem statusItem={{ ...status, color: COLOR_TYPE.DONE }} />
        <NewOrderItem label="Method" value="Bank transfer" horizontal />
        <NewOrderItem
          label="Reference"
          value="A long text that goes on over the end of its line"
          horizontal
          desc="Why"
        />
      </Group>
      <Group name="Balances and figures">
        <BalanceTitle label="common.available_balance" value="1,234,567.89 USD" />
        <CreditBalance balance={1200.5} />
        <View style={row}>
          <OverviewHistoryItem label="Total invest" value="$12,400" />
          <OverviewHistoryItem label="Total interest" value="$98,765,432.10" />
        </View>
      </Group>
      <Group name="Terms">
        <Terms />
      </Group>
      <Group name="Promotions" isWide>
        <PromotionBanner promotions={promotions} contentContainerStyle={{ paddingLeft: 20 }} />
        <PromotionCountDown />
        <View style={{ marginTop: 70 }}>
          <PromotionCard
            promotion={{
              label: 'Double interest',
              desc: 'On your first term.',
              from_date: inDays(-3),
              to_date: inDays(9),
            }}
          />
          <View style={{ height: 40 }} />
        </View>
      </Group>
      <Group name="Referral promotion" isDark>
        <SecondMarketCard end={Date.now() + 45 * 86_400_000} onLastSecond={() => undefined} />
        <MembershipButton />
        <MembershipCard />
      </Group>
      <Group name="Guard, phone, proof, upload">
        <WrapSuspendWithdrawalEmail check2FA>
          <Text originalValue="Guarded" />
        </WrapSuspendWithdrawalEmail>
        <PhoneNumber phone="2025550123" isEdit theme="light" />
        <UploadFiles title="achievement.upload_file.title" note="achievement.upload_file.note" error />
        <TrustPilotSubmit
          comp={<Text originalValue="Hand in a proof" />}
          showUploadFile
          requestDesValue={{ name: 'write a review' }}
          itemDetail={{ Type: 'gallery' }}
          onCallback={() => undefined}
        />
        <FilledButton title="Drawer" onPress={() => drawer.current?.open()} />
        <Drawer ref={drawer} contentStyle={{ padding: 20 }}>
          <Text originalValue="Whatever its owner puts here" />
        </Drawer>
        <QRCode value="0x71C7656EC7ab88b098defB751B7401B5f6d8976F" />
      </Group>
      <Group name="Questions">
        <Accordion data={questions} />
        <FAQs
          faqs={[
            { title: 'Is my money safe?', desc: 'Yes.' },
            { title: 'How long does a withdrawal take?', desc: 'Two days.' },
          ]}
        />
      </Group>
    </>
  );
}
