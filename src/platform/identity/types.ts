export interface Inquiry {
  /** What the vendor is to ask for, as they named it. */
  templateId: string;
  environment: 'production' | 'sandbox';
  /** What is known already: nobody has to type it twice. */
  fields: Record<string, string | undefined>;
}

export type InquiryResult =
  | { end: 'completed'; inquiryId: string; status: string; fields: Record<string, unknown> }
  | { end: 'cancelled' }
  | { end: 'failed' };

/** Leads somebody through the vendor's identity check, over the application. Rejects when the template isn't known. */
export type StartInquiry = (inquiry: Inquiry) => Promise<InquiryResult>;
