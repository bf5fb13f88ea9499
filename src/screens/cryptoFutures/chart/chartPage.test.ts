/*
 * Checks that markup in a symbol stays text.
 */
import { getInvisibleTradingChartContent } from './chartPage';

test('a symbol that a link has brought can only be a symbol', () => {
  const page = getInvisibleTradingChartContent('</script><script>alert("1")//', 600, 390);
  // The vendor's script and the one that starts it, but no third.
  expect(page.match(/<script/g)).toHaveLength(2);
  expect(page).toContain('"symbol":"\\u003c/script>\\u003cscript>alert(\\"1\\")//"');
});
