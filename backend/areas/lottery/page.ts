/**
 * Holds the live draw as one page in a string, with its style and script inside. The script takes
 * the time of the next draw and the numbers so far from the query, counts down, then asks
 * picked-period every second, also after a failure, until a new number is there. With three
 * numbers held, numbers[3] falls and is reported to the parent window. After seven it waits for a
 * new week, so a full list of seven is still the old one. For reduced motion the balls are settled
 * by 400 steps beforehand and then stand still.
 */
const style = `
html,body{margin:0;height:100%;overflow:hidden;background:#1b0852;color:#fff;font:15px system-ui,sans-serif}
body{display:flex;flex-direction:column;align-items:center;background:radial-gradient(circle at 50% 38%,#6a1fd0,#260e78 55%,#14053f)}
canvas{flex:1;min-height:0;width:100%}
p{margin:12px 16px 0;text-align:center;min-height:22px;color:#e4dbfa}b{color:#f7b500;font-variant-numeric:tabular-nums}
ol{display:flex;gap:6px;list-style:none;margin:0 0 14px;padding:0}
li{width:9vmin;height:9vmin;max-width:38px;max-height:38px;border-radius:50%;display:flex;align-items:center;justify-content:center;
font-weight:700;font-size:min(4vmin,15px);box-shadow:inset 0 0 0 2px #ffffff40}
li.in{background:linear-gradient(#1463f6,#2fb409);box-shadow:none}li.in:last-child{background:linear-gradient(#fc8804,#8f7a00)}
li.new{animation:land .7s cubic-bezier(.2,1.6,.4,1)}@keyframes land{from{transform:translateY(-14vmin) scale(2)}}
@media(prefers-reduced-motion){li.new{animation:none}}`;

/** Runs in the page: balls in a glass, until one of them falls. */
const script = `
const query = new URLSearchParams(location.search);
const base = (query.get('domain') || location.origin) + '/saving-lottery-api/public/';
const next = Date.parse(query.get('next_time') || '');
const drawn = (query.get('number') || '').split(',').filter(Boolean);
const said = document.querySelector('p');
const slots = document.querySelector('ol');
const canvas = document.querySelector('canvas');
const pen = canvas.getContext('2d');
const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
const tell = (message) => {
  const text = JSON.stringify(message);
  if (parent === window) window.postMessage(text, '*');
  else parent.postMessage(text, '*');
};
const show = (fresh) => {
  slots.innerHTML = '';
  for (let place = 0; place < 7; place += 1) {
    const slot = document.createElement('li');
    const number = drawn[place];
    slot.textContent = number || '';
    if (number) slot.className = fresh && place === drawn.length - 1 ? 'in new' : 'in';
    slots.append(slot);
  }
};

// The glass has a radius of 1.
const paints = ['#f76b1c', '#3b82f6', '#22b573', '#e0469b', '#f7b500', '#8b5cf6'];
const size = 0.15;
const balls = Array.from({ length: 22 }, (_, index) => ({
  x: Math.cos(index) * 0.6 * Math.random(), y: Math.random() * 0.7, vx: 0, vy: 0,
  paint: paints[index % paints.length], number: String(1 + (index * 29 + 7) % 70).padStart(2, '0'),
}));
let wind = 1;
/** The ball that has fallen, and since when. */
let winner;
const move = () => {
  for (const ball of balls) {
    ball.vy += 0.0013;
    // Air comes from below: a fountain in the middle, from which the balls fall to the sides.
    if (Math.abs(ball.x) < 0.42 && ball.y > -0.45) ball.vy -= wind * (0.0022 + Math.random() * 0.0028);
    if (ball.y < -0.35) ball.vx += Math.sign(ball.x || 1) * 0.0007 * wind;
    if (ball.y > 0.45) ball.vx -= Math.sign(ball.x) * 0.0011 * wind;
    ball.vx += (Math.random() - 0.5) * 0.002 * wind;
    ball.x += ball.vx *= 0.995;
    ball.y += ball.vy *= 0.995;
    const far = Math.hypot(ball.x, ball.y);
    if (far > 1 - size) {
      const [nx, ny] = [ball.x / far, ball.y / far];
      const push = ball.vx * nx + ball.vy * ny;
      if (push > 0) { ball.vx -= 1.75 * push * nx; ball.vy -= 1.75 * push * ny; }
      ball.x = nx * (1 - size); ball.y = ny * (1 - size);
    }
  }
  for (const one of balls) for (const other of balls) {
    const [dx, dy] = [other.x - one.x, other.y - one.y];
    const far = Math.hypot(dx, dy);
    if (one === other || far === 0 || far >= 2 * size) continue;
    const push = (2 * size - far) / far * 0.25;
    one.x -= dx * push; one.y -= dy * push; other.x += dx * push; other.y += dy * push;
    one.vx -= dx * push * 0.2; one.vy -= dy * push * 0.2; other.vx += dx * push * 0.2; other.vy += dy * push * 0.2;
  }
};
const disc = (x, y, radius, paint, number) => {
  const light = pen.createRadialGradient(x - radius / 3, y - radius / 3, radius / 8, x, y, radius);
  light.addColorStop(0, '#fff'); light.addColorStop(0.35, paint); light.addColorStop(1, '#1b0852');
  pen.fillStyle = light;
  pen.beginPath(); pen.arc(x, y, radius, 0, 7); pen.fill();
  pen.fillStyle = '#fff';
  pen.beginPath(); pen.arc(x, y, radius * 0.58, 0, 7); pen.fill();
  pen.fillStyle = '#260e78';
  pen.font = '700 ' + radius * 0.72 + 'px system-ui, sans-serif';
  pen.textAlign = 'center'; pen.textBaseline = 'middle';
  pen.fillText(number, x, y + radius * 0.04);
};
const draw = () => {
  const scale = devicePixelRatio || 1;
  const [width, height] = [canvas.clientWidth, canvas.clientHeight];
  if (canvas.width !== width * scale) { canvas.width = width * scale; canvas.height = height * scale; }
  pen.setTransform(scale, 0, 0, scale, 0, 0);
  pen.clearRect(0, 0, width, height);
  const radius = Math.min(width, height) * 0.44;
  const [x, y] = [width / 2, height / 2];
  const glass = pen.createRadialGradient(x - radius / 2, y - radius / 2, radius / 10, x, y, radius);
  glass.addColorStop(0, '#ffffff3a'); glass.addColorStop(1, '#ffffff0d');
  pen.fillStyle = glass; pen.strokeStyle = '#ffffff66'; pen.lineWidth = 2;
  pen.beginPath(); pen.arc(x, y, radius, 0, 7); pen.fill(); pen.stroke();
  for (const ball of balls) disc(x + ball.x * radius, y + ball.y * radius, size * radius, ball.paint, ball.number);
  if (!winner) return;
  const part = isStill ? 1 : Math.min((performance.now() - winner.at) / 900, 1);
  const grown = 1 - (1 - part) ** 3;
  pen.fillStyle = 'rgba(20,5,63,' + 0.55 * grown + ')';
  pen.beginPath(); pen.arc(x, y, radius, 0, 7); pen.fill();
  disc(x, y - radius * (1 - grown), radius * (0.15 + 0.45 * grown), '#f7b500', winner.number);
};
const turn = () => {
  if (!isStill) move();
  draw();
  if (!isStill) requestAnimationFrame(turn);
};
if (isStill) for (let step = 0; step < 400; step += 1) move();

const fall = (number) => {
  drawn.push(number);
  winner = { number, at: performance.now() };
  wind = 0.25;
  said.setAttribute('role', 'status');
  said.innerHTML = 'Number ' + drawn.length + ' of this week is <b>' + number + '</b>';
  show(true);
  if (isStill) draw();
  tell({ type: 'completed', data: number, numIndex: drawn.length });
};
/** After the seventh number the next one begins a new week. */
const held = drawn.length === 7 ? 0 : drawn.length;
const look = async () => {
  try {
    const { result } = await (await fetch(base + 'picked-period')).json();
    const numbers = result.number.match(/../g) || [];
    if (numbers.length > held && !(held === 0 && drawn.length === 7 && numbers.length === 7)) {
      drawn.length = 0;
      drawn.push(...numbers.slice(0, held));
      return fall(numbers[held]);
    }
  } catch {}
  setTimeout(look, 1000);
};
const count = () => {
  const left = Math.ceil((next - Date.now()) / 1000);
  if (!(left > 0)) {
    said.textContent = 'The ball is falling …';
    wind = 1.6;
    return look();
  }
  const two = (value) => String(Math.floor(value)).padStart(2, '0');
  const time = (left >= 3600 ? two(left / 3600) + ':' : '') + two(left / 60 % 60) + ':' + two(left % 60);
  said.innerHTML = '';
  said.append(query.get('title') || 'The next number will be drawn in ');
  said.append(Object.assign(document.createElement('b'), { textContent: time }));
  setTimeout(count, 250);
};
show();
turn();
// Loaded again right after a draw it goes on showing what has fallen.
if (drawn.length && next - Date.now() > 900000) winner = { number: drawn.at(-1), at: performance.now() - 900 };
if (Number.isFinite(next)) count();
else said.textContent = 'The next draw is not known yet.';
tell({ type: 'ready' });`;

/** The live draw, as the application shows it: a page of the platform. */
export const drawPage = `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Live draw</title><style>${style}</style><p></p><canvas role="img" aria-label="Balls in a glass"></canvas>
<ol aria-label="Drawn this week"></ol><script>${script}</script></html>`;
