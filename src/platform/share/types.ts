/** Whether the link was handed on; `by` names what took it, where the phone tells that. */
export interface Shared {
  shared: boolean;
  by?: string;
}

/** The phone's own sheet with everything that can send a link. Nothing comes back where there is no such sheet. */
export type Share = (link: string) => Promise<Shared | undefined>;

export interface FacebookLink {
  contentType: 'link';
  contentUrl: string;
  quote?: string;
  /** What stands beside the link where Facebook still shows it. */
  contentTitle?: string;
  contentDescription?: string;
}

/** Facebook's window in which somebody posts a link. */
export interface FacebookShare {
  /** A browser needs the address of its page. */
  isThere: () => boolean;
  canShow(content: FacebookLink): Promise<boolean>;
  /** Nothing comes back when it was never open. */
  show(content: FacebookLink): Promise<{ isCancelled: boolean } | undefined>;
  /** `web` shows the page of Facebook, also where its application is installed. */
  setMode(mode: 'automatic' | 'web'): void;
}
