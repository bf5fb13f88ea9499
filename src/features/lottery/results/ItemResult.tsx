/*
 * Draws a card with the seven balls of a draw, under an optional heading and above up to two
 * buttons. One button opens and closes the winners of the week, which is the card's own state; the
 * other leads to a lottery screen. The balls' size is computed from the window's width, and
 * callers set colours, texts and destination through props that fall back to a green look.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { LayoutAnimation, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { addEventToGA } from '../../../api';
import { FilledButton } from '../../../components/buttons/filledButton';
import { Text } from '../../../components/display/text';
import { NavigationEnumTypes as Route, type RouteName } from '../../../tables';
import { fontFamily } from '../../../theme';
import { type BallColors, ItemNumber, maxNumberTicket, ticketPlaces, useBallSize } from '../balls';
import { openLottery } from '../openLottery';
import { LotteryTracking } from '../tracking';
import { GroupResult } from './GroupResult';

interface ItemResultProps {
  /** Two digits each; fewer than seven while the week runs. */
  numbers?: readonly string[];
  /** A text key. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleRight?: ReactNode;
  colors?: BallColors;
  itemColors?: BallColors;
  itemNumLastColors?: BallColors;
  itemLastStyle?: StyleProp<ViewStyle>;
  isShowDate?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Offers what the week `id` has brought its winners. */
  isShowResult?: boolean;
  /**
   * Needed together with `isShowResult`: the winners are asked for by it.
   */
  id?: string;
  showBtnSeeAll?: boolean;
  /** Where its button leads: one of the lottery's screens. */
  showBtnSeeAllNavigation?: RouteName;
  showBtnSeeAllNavigationParams?: object;
  showBtnSeeAllText?: string;
  showBtnSeeAllColors?: BallColors;
}

/** The seven numbers of a draw. */
export function ItemResult(props: ItemResultProps) {
  const { numbers = [], title, titleStyle, titleRight, isShowDate, containerStyle, isShowResult, id } = props;
  const { colors = ['#439F5E', '#005879'], itemColors = ['#2E9B8D', '#39A07E'], itemLastStyle } = props;
  // The last ball looks like the others unless it is given its own colours.
  const { itemNumLastColors = itemColors, showBtnSeeAllText = 'lottery.result_before.btn_see_all' } = props;
  const { showBtnSeeAllColors = ['#105D63', '#105D63'], showBtnSeeAllNavigation = Route.LOTTERY_RESULT_BEFORE } = props;
  const [isOpen, setOpen] = useState(false);
  // The 6 has to equal the gap in the row's style. A window of 390 gives (390 - 70 - 36) / 7,
  // about 40; one of 250 would give about 20, is held at 28, and the row wraps.
  const size = useBallSize(70, 6);

  const toggle = () => {
    // Has to come before the state changes, as it animates the next layout.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(!isOpen);
  };
  const seeAll = () => {
    // Only the way to the earlier results is counted; the event isn't awaited, so opening the
    // screen doesn't wait for it.
    if (showBtnSeeAllNavigation === Route.LOTTERY_RESULT_BEFORE) {
      void addEventToGA(LotteryTracking.ll_previousweekresult);
    }
    openLottery(showBtnSeeAllNavigation, props.showBtnSeeAllNavigationParams);
  };

  // The winners are mounted only while open, so their request isn't made before somebody asks to
  // see them.
  return (
    <LinearGradient colors={colors} style={[styles.card, containerStyle]}>
      {(title || titleRight) && (
        <View style={styles.head}>
          {title && <Text role="heading" value={title} style={[styles.title, titleStyle]} />}
          {titleRight}
        </View>
      )}
      <View style={styles.row}>
        {ticketPlaces.map((index) => {
          // All seven places are drawn, however few numbers have fallen: a place without one is an
          // empty ball. The last is the bonus ball.
          const isLast = index === maxNumberTicket - 1;
          return (
            <ItemNumber
              key={index}
              active
              index={index}
              num={numbers[index]}
              colors={isLast ? itemNumLastColors : itemColors}
              isShowDate={isShowDate}
              size={size}
              itemLastStyle={isLast && itemLastStyle}
            />
          );
        })}
      </View>
      {isShowResult && isOpen && id && <GroupResult id={id} />}
      {isShowResult && (
        <FilledButton
          title={isOpen ? 'lottery.result_before.btn_hide_result' : 'lottery.result_before.btn_show_result'}
          aria-expanded={isOpen}
          colors={showBtnSeeAllColors}
          onPress={toggle}
          style={styles.button}
        />
      )}
      {props.showBtnSeeAll && (
        <FilledButton title={showBtnSeeAllText} colors={showBtnSeeAllColors} onPress={seeAll} style={styles.button} />
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 5, marginHorizontal: 10, padding: 15, borderRadius: 8 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginBottom: 12,
  },
  title: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 13,
    lineHeight: 18,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
    color: '#D3F7DF',
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
  button: { marginTop: 15 },
});
