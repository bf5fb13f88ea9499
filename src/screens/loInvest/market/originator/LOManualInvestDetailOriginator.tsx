/*
 * Draws the page of one loan originator, loaded by the id in the route. Until there is a record, a
 * loading page or a failure with a retry stands in its place. Then come the logo, the figures, the
 * facts, the description and the links. Figures takes the name of the rating from the loan
 * options, which are loaded separately, and Links passes each address through siteAddress before
 * it can be opened.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { type LoanOriginator, useLoanOptions, useOriginator } from '../../../../api';
import { Images } from '../../../../assets/images';
import { Flag, HorizontalHeader, LoadFailed, LoadingPage, Text, Wrapper } from '../../../../components';
import type { ScreenProps } from '../../../../components/pages/screen';
import { IconLOType } from '../../../../features';
import { t } from '../../../../i18n';
import { openLink } from '../../../../platform/openLink';
import { Colors, fontFamily, useWrapping } from '../../../../theme';
import { Utils } from '../../../../utils';
import { RenderItem, RenderItem2 } from '../parts/Figures';
import { LOManualInvestDetailStyle as styles } from '../parts/FiguresStyle';
import { OriginatorLogo } from '../parts/originatorLogo';
import { siteAddress } from './siteAddress';

/**
 * Pairs of a text key and the field that holds the address, in the order they are shown. `as
 * const` keeps the field names literal, so that `detail[field]` is checked against LoanOriginator.
 */
const links = [
  ['lo_detail.website', 'website'],
  ['lo_detail.financials', 'attachments_financial_report_1'],
  ['lo_detail.loan_agreement', 'attachments_financial_report_2'],
  ['lo_detail.presentation', 'attachments_business_overview'],
] as const;

/**
 * A row without a usable address isn't left out: it stays in the list, grey and disabled, so the
 * list looks the same for each originator.
 */
function Links({ detail }: { detail: LoanOriginator }) {
  return (
    <View style={[styles.section, rows.list]}>
      {links.map(([name, field]) => {
        const address = siteAddress(detail[field]);
        return (
          <Pressable
            key={name}
            role="link"
            aria-label={t(name)}
            disabled={!address}
            aria-disabled={!address}
            onPress={() => address && void openLink(address)}
            style={({ pressed }) => [rows.row, pressed && { opacity: 0.6 }]}
          >
            <Text value={name} style={[rows.name, !address && rows.none]} />
            <Images.icArrowTopRight width={12} height={12} fill={address ? Colors.mariner : Colors.silver3} />
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The cells stand in a wrapping row, two to a line unless the screen is narrow. The share under
 * skin_in_the_game has a cell only above 0; the comparison yields false otherwise, which React
 * skips, whereas a bare 0 would be drawn as text outside a Text.
 */
function Figures({ detail }: { detail: LoanOriginator }) {
  // The options may not be there yet. Both fallbacks make `ratings` an empty list then, `find`
  // gives undefined, and the rating cell shows its label without a value until they arrive.
  const { ratings = [] } = useLoanOptions().data ?? {};
  return (
    <View style={[styles.cells, styles.section]}>
      <RenderItem
        label="lo_detail.buy_back_guarantee"
        value={<Images.icShieldActive width={30} height={30} fill={Colors.cobalt1} />}
        help="lo.help.buy_back_guarantee"
      />
      <RenderItem
        label="lo_manual_invest.lo_originated"
        value={Utils.formatDollars(detail.loans_originated, { isShort: true })}
        help="lo.help.loan_originated"
      />
      <RenderItem
        label="lo_manual_invest.lo_portfolio"
        value={Utils.formatDollars(detail.loan_portfolio, { isShort: true })}
        help="lo.help.total_loan_originated"
      />
      <RenderItem
        label="lo_detail.brenmoor_rating"
        value={ratings.find(({ id }) => id === detail.rating)?.text}
        help="lo.help.rating"
      />
      {detail.skin_in_the_game > 0 && (
        <RenderItem
          label="lo_detail.skin_in_the_game"
          value={`${detail.skin_in_the_game}%`}
          help="lo.help.skin_in_the_game"
        />
      )}
      <RenderItem
        label="lo_detail.average_interest_rate"
        value={Utils.formatPercent(detail.average_rate)}
        help="lo.help.average_interest_rate"
      />
      <RenderItem
        label="lo_detail.loan_type"
        value={
          <IconLOType
            iconName={detail.loan_types}
            isActive
            activeColor={Colors.white}
            width={25}
            containerStyle={styles.chip}
          />
        }
        help="lo.help.loan_type"
      />
      <RenderItem label="lo_detail.country" value={<Flag id={detail.country} />} help="lo.help.country" />
      <RenderItem label="lo_detail.market" value={<Flag id={detail.market_countries} />} help="lo.help.market" />
    </View>
  );
}

/** Who issued a loan: its figures, its story and its papers. */
export function LOManualInvestDetailOriginator({ route }: ScreenProps<{ id: number | string }>) {
  // The hooks stand before any branch, so that they run in the same order whether or not the
  // record is there.
  const originator = useOriginator(route.params.id);
  // The record is asked about before `loading`, so the page stays in place during a reload for as
  // long as there is data. The loading and failure views appear only without it, and the retry of
  // the latter calls the same hook's reload.
  const { data: detail } = originator;
  const wrapping = useWrapping();
  return (
    <Wrapper bgImage={Images.bgLightSky} bgFull enabledAvoidKeyboard={false}>
      <HorizontalHeader />
      {!detail && (originator.loading ? <LoadingPage theme="light" /> : <LoadFailed onRetry={originator.reload} />)}
      {detail && (
        <View style={styles.page}>
          <OriginatorLogo detail={detail} />
          <Text originalValue={detail.name} role="heading" level={1} style={styles.heading} />
          <Text
            value="lo_detail.last_updated"
            i18nParams={{ date: Utils.formatDate(detail.updated_at) }}
            style={styles.listed}
          />
          <Figures detail={detail} />
          <View style={[styles.card, wrapping]}>
            <RenderItem2 label="lo_detail.founded" value={Utils.formatDate(detail.founded, 'YYYY')} />
            <RenderItem2 label="lo_detail.employees" value={Utils.formatMoneyByLocale(detail.employee)} />
            <RenderItem2 label="lo_detail.joined_brenmoor" value={Utils.formatDate(detail.created_at)} />
          </View>
          <View style={[styles.card, wrapping]}>
            <RenderItem2 label="lo_detail.currency" value={detail.currencies} help="lo.help.currency" />
            <RenderItem2
              label="lo_detail.outstanding_originated"
              value={Utils.formatDollars(detail.total_available_amount)}
              help="lo.help.outstanding_originated"
              containerStyle={styles.wide}
            />
          </View>
          <Text value="lo_detail.about_originator" role="heading" style={styles.about} />
          <Text originalValue={detail.description} style={styles.text} />
          <Links detail={detail} />
        </View>
      )}
    </Wrapper>
  );
}

/**
 * Declared below the components, which works because they read `rows` only when they are drawn,
 * after the whole module has run. `none` has to follow `name` in a style array, since both set the
 * colour and the later one counts.
 */
const rows = StyleSheet.create({
  list: { borderRadius: 10, paddingHorizontal: 15, backgroundColor: Colors.white, boxShadow: '0 4px 14px #13182b17' },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { fontFamily: fontFamily.primary.medium, fontSize: 15, color: Colors.mariner },
  none: { color: Colors.fuscousGray },
});
