export interface Link {
  url: string;
}

/** Web addresses that lead into the application. */
export interface Links {
  /** The one that launched the application, if one did. */
  initial(): Promise<Link | null>;
  /** Those that arrive while it runs. Gives the way to stop. */
  subscribe(handler: (link: Link) => void): () => void;
}
