/** Closes texts so that only this installation can read them. */
export interface Seal {
  close(text: string): Promise<string>;
  /** Fails when the text was closed elsewhere, or damaged. */
  open(closed: string): Promise<string>;
}
