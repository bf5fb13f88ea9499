import { HEADER_CAPTCHA_V3 } from '../codes';
import { fetchTool } from '../fetchTool';

interface ErrorReport {
  /** What it happened on. */
  Device: string;
  Note: string;
  /** A picture of the screen. */
  File: { FileName: string; Base64Data?: string };
}

/** Tells the support team of an error that a customer has seen. */
export const reportError = (report: ErrorReport, captchaToken: string) =>
  fetchTool.post('api/auth/report/error', report, { headers: { [HEADER_CAPTCHA_V3]: captchaToken } });
