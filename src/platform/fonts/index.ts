import { fontFamily } from '../../theme';

const { bold, italic, light, medium, regular, semiBold } = fontFamily.primary;
const weights = { [light]: 300, [regular]: 400, [italic]: 400, [medium]: 500, [semiBold]: 600, [bold]: 700 };

/** The letters of each file: a browser takes a file when the page has one of them. */
const files = {
  latin:
    'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD',
  'latin-ext':
    'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB,U+20AD-20C0,U+2113,U+2C60-2C7F,U+A720-A7FF',
  vietnamese:
    'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+0300-0301,U+0303-0304,U+0308-0309,U+0323,U+0329,U+1EA0-1EF9,U+20AB',
};

/** One file holds every weight: each face of the theme is this file held at one of them. */
const rules = Object.entries(weights).flatMap(([face, weight]) =>
  Object.entries(files).map(
    ([file, letters]) =>
      `@font-face{font-family:${face.split(',')[0]};font-weight:${weight};font-display:swap;unicode-range:${letters};` +
      `src:url(/fonts/inter-${file}${face === italic ? '-italic' : ''}.woff2) format("woff2")}`,
  ),
);

/** Some systems have black letters for smiling faces, too, and would take those. */
const emojis = Object.entries(weights).map(
  ([face, weight]) =>
    `@font-face{font-family:${face.split(',')[0]};font-weight:${weight};unicode-range:U+200D,U+FE0F,U+1F000-1FAFF;` +
    'src:local("Apple Color Emoji"),local("Segoe UI Emoji"),local("Noto Color Emoji")}',
);

const style = document.createElement('style');
style.textContent = [...rules, ...emojis].join('');
document.head.append(style);

// On its way while the scripts start: else the first texts would change their face before somebody's eyes.
void document.fonts.load(`16px ${regular}`);

/** Texts are drawn at once; their face follows when it is there. */
export const fontsReady: Promise<unknown> = Promise.resolve();
