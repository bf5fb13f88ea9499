/*
 * Draws papers, a book and charts in a space of roughly 100 by 100. All are ready elements except
 * `envelope`, which takes a paint. Written lines share one style, and shapes that must meet, such
 * as a fold and its cut corner, repeat the same coordinates in separate paths.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
/**
 * Values given after the spread win: `book` narrows its lines to 4 that way. A width placed before
 * it would be overridden by 4.5.
 */
const lines = { stroke: '#B9CDEB', strokeWidth: 4.5, ...round };

/**
 * The fold's long side retraces the cut corner from 60, 4 to 84, 28, so the two must move
 * together.
 */
export const sheet = (
  <G>
    <Path
      d="M24 4h36l24 24v58a10 10 0 0 1-10 10h-50a10 10 0 0 1-10-10v-72a10 10 0 0 1 10-10z"
      fill="@paper"
      stroke="#C9DAF3"
      strokeWidth={1.5}
    />
    <Path d="M60 4l24 24h-16a8 8 0 0 1-8-8z" fill="@sky" />
    <Rect x={24} y={18} width={22} height={7} rx={3.5} fill="@blue" />
    <Path d="M27 42h44M27 54h44M27 66h26" {...lines} />
  </G>
);

/**
 * The torn edge takes six steps of 10 across the width of 60, between 94 and 87. A different width
 * needs other steps to end at the left side.
 */
export const receipt = (
  <G>
    <Path
      d="M20 8a6 6 0 0 1 6-6h48a6 6 0 0 1 6 6v86l-10-7l-10 7l-10-7l-10 7l-10-7l-10 7z"
      fill="@paper"
      stroke="#C9DAF3"
      strokeWidth={1.5}
      {...round}
    />
    <Rect x={30} y={14} width={24} height={7} rx={3.5} fill="@blue" />
    <Path d="M32 34h36M32 45h36M32 56h20" {...lines} />
    <Path d="M60 72h9" stroke="#FF7A59" strokeWidth={6} {...round} />
  </G>
);

/**
 * Both folds are translucent white, so they suit any `paint`.
 */
export const envelope = (paint = '@blue') => (
  <G>
    <Rect x={4} y={20} width={92} height={66} rx={11} fill={paint} />
    <Path d="M8 80l32-28h20l32 28a11 11 0 0 1-7 6h-70a11 11 0 0 1-7-6z" fill="#FFFFFF" fillOpacity={0.28} />
    <Path d="M6 26a11 11 0 0 1 9-6h70a11 11 0 0 1 9 6l-37 30a11 11 0 0 1-14 0z" fill="#FFFFFF" fillOpacity={0.9} />
  </G>
);

/**
 * The marked days are found by their position, so moving 58 in the first row or 22 in the second
 * also means changing the comparison. Adding 1 centres the row of four on 50.
 */
export const calendar = (
  <G>
    <Rect x={8} y={16} width={84} height={78} rx={13} fill="@paper" stroke="#C9DAF3" strokeWidth={1.5} />
    <Path d="M21 16h58a13 13 0 0 1 13 13v9h-84v-9a13 13 0 0 1 13-13z" fill="@coral" />
    <Path d="M30 8v16M70 8v16" stroke="#16275A" strokeWidth={7} {...round} />
    {[22, 40, 58, 76].map((x) => (
      <Circle key={x} cx={x + 1} cy={53} r={5} fill={x === 58 ? '#FF7A59' : '#B9CDEB'} />
    ))}
    {[22, 40, 58].map((x) => (
      <Circle key={x} cx={x + 1} cy={72} r={5} fill={x === 22 ? '#1F78FF' : '#B9CDEB'} />
    ))}
  </G>
);

/**
 * The pages mirror each other and meet at 50, from 24 to 81.
 */
export const book = (
  <G>
    <Path
      d="M50 26c-10-8-24-11-40-10a5 5 0 0 0-5 5v56a5 5 0 0 0 5 5c16-1 30 2 40 9c10-7 24-10 40-9a5 5 0 0 0 5-5v-56a5 5 0 0 0-5-5c-16-1-30 2-40 10z"
      fill="@royal"
    />
    <Path d="M50 24c-9-8-21-11-35-11v58c14 0 26 3 35 10z" fill="@paper" />
    <Path d="M50 24c9-8 21-11 35-11v58c-14 0-26 3-35 10z" fill="@ice" />
    <Path
      d="M24 30c6 0 11 2 16 5M24 43c6 0 11 2 16 5M60 35c5-3 10-5 16-5M60 48c5-3 10-5 16-5"
      {...lines}
      strokeWidth={4}
    />
  </G>
);

/** Rising columns with an arrow over them. */
export const growth = (
  <G>
    <Rect x={8} y={62} width={18} height={32} rx={5} fill="@sky" />
    <Rect x={32} y={48} width={18} height={46} rx={5} fill="@sky" />
    <Rect x={56} y={34} width={18} height={60} rx={5} fill="@blue" />
    <Rect x={80} y={18} width={18} height={76} rx={5} fill="@royal" />
    <Path d="M8 44l24-18l14 9l30-27M60 6h17v17" stroke="@coral" strokeWidth={7} {...round} />
  </G>
);

/**
 * The gold slice has its corner near 56, 42, away from the pie's centre at 46, 54, so it looks
 * pulled out.
 */
export const pie = (
  <G>
    <Path d="M46 14a40 40 0 1 0 40 40h-36a4 4 0 0 1-4-4z" fill="@blue" />
    <Path d="M18 78a40 40 0 0 0 68-24h-36l-4-2z" fill="@royal" />
    <Path d="M56 6a4 4 0 0 1 5-4a40 40 0 0 1 34 35a4 4 0 0 1-4 5h-31a4 4 0 0 1-4-4z" fill="@gold" />
  </G>
);
