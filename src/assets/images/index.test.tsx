/*
 * Checks the picture table as its callers use it: each entry can be drawn, unknown keys read as
 * undefined, and size and colour reach the drawing. Expectations compare pairs that start with the
 * key, so a failure inside a loop names the picture at fault.
 */
import { render } from '@testing-library/react-native';
import { createElement } from 'react';
import { type Drawing, Images } from '.';

/**
 * Groups are told from pictures by their null prototype, so a group made as a plain object would
 * count as a picture.
 */
const isGroup = (entry: object) => Object.getPrototypeOf(entry) === null;

/**
 * Flattens one level only: a picture in a group gets a name such as `icFlags.us`.
 */
function everyPicture(): [string, unknown][] {
  return Object.entries(Images).flatMap(([key, entry]): [string, unknown][] =>
    isGroup(entry as object)
      ? Object.entries(entry as object).map(([inner, one]) => [`${key}.${inner}`, one])
      : [[key, entry]],
  );
}

test('every key gives a picture that can be drawn', () => {
  for (const [key, entry] of everyPicture()) {
    if (typeof entry === 'function') {
      const view = render(createElement(entry as Drawing));
      expect([key, view.toJSON()]).not.toEqual([key, null]);
      view.unmount();
    } else {
      // Entries that aren't components pass by type alone and are never drawn.
      expect([key, typeof entry]).toEqual([key, expect.stringMatching(/number|object/)]);
    }
  }
});

// Names like `constructor` would be found on an ordinary object through its prototype; the tables
// must not inherit them. `US` shows that keys are case-sensitive.
test('a key that is not there reads as nothing, whatever its name', () => {
  const { icAchievements, icCategory, icFlags, icGiftMissions, lottery } = Images;
  for (const table of [Images, icAchievements, icCategory, icFlags, icGiftMissions, lottery] as object[]) {
    for (const key of ['constructor', 'toString', '__proto__', 'ThumbnailSlide4', '', 'US']) {
      expect([key, Reflect.get(table, key)]).toEqual([key, undefined]);
    }
  }
});

test('icons, signs and the logo take the size and the colour that a caller gives', () => {
  for (const key of ['icClose', 'icArrowLeft', 'icHome', 'icStar', 'icCaretDown', 'imgLogo'] as const) {
    const [inRed, inBlue] = ['#FF0000', '#0000FF'].map((fill) =>
      render(createElement(Images[key], { fill, width: 12, height: 12 })).toJSON(),
    );
    expect([key, inRed]).toEqual([
      key,
      expect.objectContaining({ props: expect.objectContaining({ bbWidth: 12, bbHeight: 12 }) }),
    ]);
    // Differing output proves that the colour is used without tying the test to where it lands.
    expect([key, JSON.stringify(inRed)]).not.toEqual([key, JSON.stringify(inBlue)]);
  }
});

test.each([
  ['phone', () => import('./flags.native')],
  ['browser', () => import('./flags.ts')],
])('the flags by key are those whose art there is, alone and together: %s', async (_where, load) => {
  const { allFlags, flags } = await load();
  const all = await allFlags();
  const codes = Object.keys(all).filter((code) => code.length === 2);
  expect(codes.map((code) => code.toLowerCase()).sort()).toEqual(Object.keys(Images.icFlags).sort());
  for (const code of codes) expect((await flags[code.toLowerCase()]?.())?.default).toBe(all[code]);
});
