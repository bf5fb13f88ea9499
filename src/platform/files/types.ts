/** A downloaded file, not yet where a person would find it. */
export interface Download {
  status: number;
  mimeType: string;
  path: string;
}

export interface Files {
  /** A plain GET whose body goes into a temporary file. */
  download(url: string, headers: Record<string, string>, extension: string): Promise<Download>;
  /** Puts the file where people look for their documents, and shows it to them. */
  keep(download: Download, name: string): Promise<void>;
  /** Deletes what was fetched, photographed or picked for a customer; what they have kept stays theirs. */
  clear(): Promise<void>;
}
