import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PageMessage {
  data: string;
  /** Which site sent it: "https://example.com". */
  origin: string;
}

export interface WebPageHandle {
  /** Runs a script in the page. A browser lets it into given pages only, not into other sites. */
  run(script: string): void;
  reload(): void;
}

export interface WebPageProps {
  /** The page's address, or the page itself. */
  uri?: string;
  html?: string;
  /** Names the page to a screen reader. */
  label?: string;
  /** Runs as soon as the page is there. */
  script?: string;
  /** The page stays where it is, and nothing of it can be scrolled. */
  isStill?: boolean;
  /**
   * It plays a video of another site. The site learns where it is shown, and refuses else; the video can fill the screen;
   * and what the page leads to opens outside.
   */
  isPlayer?: boolean;
  /** Sound and films of the page begin by themselves. */
  playsByItself?: boolean;
  /** It leads to no other site. A browser can't hold a page back: look at the origin of its messages. */
  staysOnSite?: boolean;
  /** A phone also loads the parts of a safe page that come over an open line. Browsers decide for themselves. */
  takesMixedContent?: boolean;
  /** Android draws it without the graphics chip, which some pages need inside of a sheet. */
  drawnInSoftware?: boolean;
  onMessage?: (message: PageMessage) => void;
  onLoaded?: () => void;
  onFailed?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<WebPageHandle>;
}

/** What a page may lead to. Scripts, files and the phone's own schemes are none of it. */
export const isWebAddress = (address: string) => /^(https?:\/\/|about:(blank|srcdoc)$)/i.test(address.trim());
