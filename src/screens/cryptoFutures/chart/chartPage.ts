import { t } from '../../../i18n';
import { settings } from '../../../settings';

const attribute = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
/** As a value in a script of the page: a link may have brought it, and must not end the script. */
const literal = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** The page on which the charting vendor draws the prices of a pair. */
export function getInvisibleTradingChartContent(symbol: string, height: number, width: number): string {
  const options = {
    height,
    width,
    symbol,
    interval: '15',
    timezone: 'exchange',
    theme: 'dark',
    locale: 'en',
    toolbar_bg: '#f1f3f6',
    enable_publishing: false,
    allow_symbol_change: true,
    container_id: 'tradingview',
  };
  return `<!doctype html><html lang="en"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>body { margin: 0; background: #131722; } p { padding: 40px 20px; font: 14px sans-serif; text-align: center; color: #b4bdd0; }</style></head>
<body><div class="tradingview-widget-container"><div id="tradingview"></div></div>
<script src="${attribute(settings.CHART_SCRIPT_URL)}"></script>
<script>
if (window.TradingView) new TradingView.widget(${literal(options)});
else document.getElementById('tradingview').appendChild(document.createElement('p')).textContent = ${literal(t('common.load_failed'))};
</script></body></html>`;
}
