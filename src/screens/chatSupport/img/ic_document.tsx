import type { ReactNode } from 'react';
import { G, Path, Rect, Text as SvgText } from 'react-native-svg';
import type { Drawing } from '../../../assets/images';
import { painting } from '../../../assets/images/ink';

/** A page with a band that names its kind. */
const page = (color: string, sign: ReactNode) =>
  painting(
    50,
    50,
    <G>
      <Path d="M13 6h17l9 9v27a3 3 0 0 1-3 3H13a3 3 0 0 1-3-3V9a3 3 0 0 1 3-3z" fill="#F4F6FA" />
      <Path d="M30 6l9 9h-7a2 2 0 0 1-2-2z" fill="#C9D1DF" />
      <Rect x={5} y={23} width={34} height={15} rx={3} fill={color} />
      {sign}
    </G>,
  );

const word = (text: string) => (
  <SvgText x={22} y={34.5} fontSize={11} fontWeight="bold" textAnchor="middle" fill="#FFFFFF">
    {text}
  </SvgText>
);

export const documents: Record<'pdf' | 'doc' | 'xls' | 'ppt' | 'zip' | 'attach', Drawing> = {
  pdf: page('#E0443E', word('PDF')),
  doc: page('#2B6FE0', word('DOC')),
  xls: page('#1E9455', word('XLS')),
  ppt: page('#E2702B', word('PPT')),
  zip: page('#8A6A1F', word('ZIP')),
  attach: page(
    '#5B6478',
    <Path
      d="M15 31.5l10-0.2a2.3 2.3 0 0 0 0-4.3h-9.5a1.3 1.3 0 0 0 0 2.2h8"
      stroke="#FFFFFF"
      strokeWidth={1.6}
      strokeLinecap="round"
      fill="none"
    />,
  ),
};
