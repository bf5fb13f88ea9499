/**
 * The card vendor's script, as pages include it: it draws a card's data in an element of the page, masked until it is told
 * to show them.
 */
export const cardScript = `(() => {
  const address = new URL('/outside/card/data', document.currentScript.src).href;
  let options, style = {}, shown, isWanted = false;

  const css = (rules = {}) => {
    const { extends: _base, ...own } = rules;
    return own;
  };
  const add = (parent, name, text) => {
    const part = parent.appendChild(document.createElement('div'));
    part.textContent = text;
    Object.assign(part.style, { margin: 0 }, css(style[name]));
    return part;
  };
  const field = (parent, name, label, value) => {
    const box = parent.appendChild(document.createElement('div'));
    box.style.margin = 0;
    add(box, 'labels', label);
    Object.assign(box.firstChild.style, css(style['label' + name]));
    return add(box, name.toLowerCase(), value);
  };
  /** A number is read in one piece, however narrow the card. */
  const fit = (part) => {
    part.style.whiteSpace = 'nowrap';
    const size = parseFloat(getComputedStyle(part).fontSize);
    const space = parseFloat(getComputedStyle(part).letterSpacing) || 0;
    const share = Math.min(part.clientWidth / part.scrollWidth, 1);
    Object.assign(part.style, { fontSize: size * share + 'px', letterSpacing: space * share + 'px' });
  };
  function draw() {
    if (!options) return;
    const { element, values } = options;
    element.textContent = '';
    const card = add(element, 'container', '');
    Object.assign(card.style, { display: 'flex', flexDirection: 'column', justifyContent: 'flex-end', boxSizing: 'border-box' });
    const pan = field(card, 'Pan', values.labelPan, shown ? shown.pan.replace(/(.{4})(?=.)/g, '$1 ') : '•••• •••• •••• ' + values.lastFour);
    const row = card.appendChild(document.createElement('div'));
    Object.assign(row.style, { display: 'flex', gap: '4vw', margin: '1vw 0', whiteSpace: 'nowrap' });
    fit(pan);
    field(row, 'Exp', values.labelExp, shown ? shown.exp : '••/••');
    field(row, 'Cvv', values.labelCvv, shown ? shown.cvv : '•••');
    fit(field(card, 'Name', values.labelName, values.nameOnCard));
  }

  globalThis.AptoPCISdk = {
    init(given) {
      options = given;
      // It can load before it is seen, when nothing can be measured.
      new ResizeObserver(draw).observe(options.element);
    },
    setStyle(given) {
      style = given;
      draw();
    },
    async showPCIData() {
      if (!options) return;
      isWanted = true;
      const answer = await fetch(address, { method: 'POST', body: JSON.stringify(options.auth) }).catch(() => undefined);
      if (!answer || !answer.ok) return;
      const data = await answer.json();
      // It can have been hidden again meanwhile.
      if (!isWanted) return;
      shown = data;
      draw();
    },
    hidePCIData() {
      isWanted = false;
      shown = undefined;
      draw();
    },
  };
})();
`;
