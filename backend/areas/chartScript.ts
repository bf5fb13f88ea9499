/**
 * The charting vendor's script, as pages include it: `new TradingView.widget(options)` draws a pair's candles in an element
 * of the page. A row of buttons changes their length; the last candle follows the price.
 */
export const chartScript = `(() => {
  const address = new URL('/outside/chart/candles', document.currentScript.src).href;
  const lengths = [['1', '1m'], ['5', '5m'], ['15', '15m'], ['60', '1h'], ['240', '4h'], ['1440', '1D']];
  const [grey, line, rise, fall] = ['#B2B5BE', '#2A2E39', '#26A69A', '#EF5350'];

  window.TradingView = { widget: class {
    constructor(options) {
      const { width, height, symbol, container_id } = options;
      let interval = options.interval;
      const box = document.getElementById(container_id);
      const bar = box.appendChild(document.createElement('div'));
      bar.style.cssText = 'display:flex;height:44px';
      const canvas = box.appendChild(document.createElement('canvas'));
      const size = [width, height - 44];
      canvas.style.cssText = 'display:block;width:' + size[0] + 'px;height:' + size[1] + 'px';
      const scale = window.devicePixelRatio || 1;
      [canvas.width, canvas.height] = size.map((one) => one * scale);
      const pen = canvas.getContext('2d');
      pen.scale(scale, scale);

      const buttons = lengths.map(([minutes, name]) => {
        const button = bar.appendChild(document.createElement('button'));
        button.textContent = name;
        button.style.cssText = 'flex:1;border:0;background:none;font:600 13px sans-serif;color:' + grey;
        button.onclick = () => { interval = minutes; show(); };
        return button;
      });

      const draw = (candles) => {
        const [wide, high] = size;
        const [right, foot] = [wide - 66, high - 24];
        const top = Math.max(...candles.map((one) => one.high));
        const low = Math.min(...candles.map((one) => one.low));
        const room = (top - low) * 0.08 || top * 0.01;
        const y = (price) => foot - ((price - low + room) / (top - low + 2 * room)) * foot;
        const step = right / candles.length;
        const digits = low >= 10 ? 2 : low >= 0.1 ? 4 : 6;
        const text = (price) => price.toLocaleString('en', { minimumFractionDigits: digits, maximumFractionDigits: digits });
        pen.clearRect(0, 0, wide, high);
        pen.font = '11px sans-serif';
        for (let part = 0; part <= 6; part++) {
          const price = low + ((top - low) * part) / 6;
          pen.fillStyle = line;
          pen.fillRect(0, Math.round(y(price)), right, 1);
          pen.fillStyle = grey;
          pen.fillText(text(price), right + 6, y(price) + 4);
        }
        candles.forEach(({ time, open, close, high: most, low: least }, at) => {
          const x = at * step;
          pen.fillStyle = close >= open ? rise : fall;
          pen.fillRect(x + step / 2 - 0.5, y(most), 1, y(least) - y(most));
          pen.fillRect(x + step * 0.15, y(Math.max(open, close)), step * 0.7, Math.max(1, Math.abs(y(open) - y(close))));
          if (at % 16 !== 4) return;
          const date = new Date(time);
          pen.fillStyle = grey;
          pen.fillText(interval >= 240 ? date.toLocaleDateString('en', { month: 'short', day: 'numeric' })
            : date.toTimeString().slice(0, 5), x, high - 8);
        });
        const last = candles[candles.length - 1];
        pen.fillStyle = last.close >= last.open ? rise : fall;
        pen.fillRect(right, y(last.close) - 9, 66, 18);
        pen.fillStyle = '#131722';
        pen.fillText(text(last.close), right + 6, y(last.close) + 4);
      };
      const show = async () => {
        buttons.forEach((button, at) => {
          const isOn = lengths[at][0] === interval;
          button.style.color = isOn ? '#FFFFFF' : grey;
          button.setAttribute('aria-pressed', isOn);
        });
        const asked = interval;
        const answer = await fetch(address + '?' + new URLSearchParams({ symbol, interval })).catch(() => undefined);
        if (!answer || !answer.ok || asked !== interval) return;
        const candles = await answer.json();
        if (candles.length > 0) draw(candles);
      };
      show();
      setInterval(show, 2000);
    }
  } };
})();`;
