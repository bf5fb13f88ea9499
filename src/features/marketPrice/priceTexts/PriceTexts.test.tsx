/*
 * Renders the price texts with fixed numbers and checks both the wording and the colour of each.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Colors, readable } from '../../../theme';
import { MarketPriceText, PNLText } from '.';

const { alizarinCrimson, black, greenHaze, oceanGreen1, persianRed } = Colors;

// An unchanged price takes the falling colour, as only a move above 0 counts as up. -0.004 is
// written as 0 and so loses its sign and its colour.
test.each([
  [<MarketPriceText key="" price={98_765.4321} oldPrice={98_000} />, '98,765.432 USD', oceanGreen1],
  [<MarketPriceText key="" price={0.0004} oldPrice={0.0004} />, '0.0004 USD', alizarinCrimson],
  [<PNLText key="" pnl={-12.345} />, '-12.34 USD', persianRed],
  [<PNLText key="" pnl={1234.5} />, '+1,234.5 USD', greenHaze],
  [<PNLText key="" pnl={-0.004} />, '0 USD', black],
])('a price and a gain are written in the colour of their move', (element, text, color) => {
  render(element);
  expect(StyleSheet.flatten(screen.getByText(text).props.style).color).toBe(readable(color));
});
