import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import type { CaptchaHandle } from '../../../api';
import { checkCountry } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { type ConfirmedShort, ShortSellingConfirm } from '../../../features';
import type { FormName } from '../../../store';
import { PairFaces } from './PairFaces';
import { ShortPage } from './ShortPage';
import type { usePairChoice } from './usePairChoice';

/** What the sheet shows, and what goes out: the same, whatever the prices do meanwhile. */
export interface Asked<Request> {
  shown: ConfirmedShort;
  prices: { collateral: number; borrow: number };
  request: Request;
}

interface OpeningPageProps<Values extends object, Request> {
  form: FormName<Values>;
  nothing: Values;
  choice: ReturnType<typeof usePairChoice>;
  header: ReactNode;
  isReady: boolean;
  loading: boolean;
  busy: boolean;
  /** What these values order; nothing while it can't be worked out. */
  ask: (values: Values) => Asked<Request> | undefined;
  send: (asked: Asked<Request>, captcha: CaptchaHandle | null) => void;
  /** The fields. */
  children: ReactNode;
}

/** The frame of both forms that open a position: the order is shown once more before it goes out. */
export function OpeningPage<Values extends object, Request>(props: OpeningPageProps<Values, Request>) {
  const { choice, ask, send, children, ...page } = props;
  const captcha = useRef<CaptchaHandle>(null);
  const sheet = useRef<BottomSheetModalHandle>(null);
  const [asked, setAsked] = useState<Asked<Request>>();
  // What was asked for real money isn't confirmed under "Demo".
  // biome-ignore lint/correctness/useExhaustiveDependencies: the mode alone closes it
  useLayoutEffect(() => sheet.current?.close(), [choice.isTrial]);
  const confirm = (values: Values) => {
    const next = ask(values);
    if (!next || !checkCountry()) return;
    setAsked(next);
    sheet.current?.open();
  };
  return (
    <ShortPage
      {...page}
      button="short_selling.confirm"
      isOpening
      onSubmit={confirm}
      captcha={captcha}
      sheet={
        <ShortSellingConfirm
          ref={sheet}
          values={asked?.shown}
          price1={asked?.prices.collateral}
          price2={asked?.prices.borrow}
          onSubmit={() => asked && send(asked, captcha.current)}
        />
      }
      testID="btnShort"
    >
      <PairFaces choice={choice}>{children}</PairFaces>
    </ShortPage>
  );
}
