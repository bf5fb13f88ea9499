/**
 * The card vendor's script, as pages include it: it draws a card's data in an element of the page, masked until it is told
 * to show them.
 */
export const cardScript = `(() => {
  const address = new URL('/outside/card/data', document.currentScript.src).href;
  let options, style = {}, shown;

  const css = (rules = {}) => {
    const { extends: _base, ...own } = rules;
    return own;
  };
  const add = (parent, name, text) => {
    const part = parent.appendChild(document.createElement('div'));
    part.textContent = text;
    Object.assign(part.style, css(style[name]));
    return part;
  };
  const field = (parent, name, label, value) => {
    const box = parent.appendChild(document.createElement('div'));
    add(box, 'labels', label);
    Object.assign(box.firstChild.style, css(style['label' + name]));
    add(box, name.toLowerCase(), value).dataset.field = name.toLowerCase();
  };
  function draw() {
    if (!options) return;
    const { element, values } = options;
    element.textContent = '';
    const card = add(element, 'container', '');
    Object.assign(card.style, { display: 'flex', flexDirection: 'column', justifyContent: 'flex-end', boxSizing: 'border-box' });
    field(card, 'Pan', values.labelPan, shown ? shown.pan.replace(/(.{4})(?=.)/g, '$1 ') : '•••• •••• •••• ' + values.lastFour);
    const row = card.appendChild(document.createElement('div'));
    Object.assign(row.style, { display: 'flex', justifyContent: 'flex-start', gap: '6vw', marginTop: '2vw' });
    field(row, 'Name', values.labelName, values.nameOnCard);
    field(row, 'Exp', values.labelExp, shown ? shown.exp : '••/••');
    field(row, 'Cvv', values.labelCvv, shown ? shown.cvv : '•••');
  }

  globalThis.AptoPCISdk = {
    init(given) {
      options = given;
      draw();
    },
    setStyle(given) {
      style = given;
      draw();
    },
    async showPCIData() {
      if (!options) return;
      const answer = await fetch(address, { method: 'POST', body: JSON.stringify(options.auth) }).catch(() => undefined);
      if (!answer || !answer.ok) return;
      shown = await answer.json();
      draw();
    },
    hidePCIData() {
      shown = undefined;
      draw();
    },
  };
})();
`;
