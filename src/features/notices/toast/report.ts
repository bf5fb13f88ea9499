import { addEventToGA, type CaptchaHandle, reportError, withCaptcha } from '../../../api';
import { tText } from '../../../i18n';
import { device } from '../../../platform/device';
import { readCached, type ToastItem } from '../../../store';
import { LIMIT_RETRY_TIME, VERSION_APP, VERSION_APP_BUILD } from '../../../tables';
import { type ErrorRecord, Utils } from '../../../utils';

interface ErrorReport {
  toast: ToastItem;
  capture: () => Promise<string | undefined> | undefined;
  captcha: CaptchaHandle | null;
}

/** Sends what went wrong, with a picture of it. Nobody is told how that went. */
export async function sendErrorReport({ toast, capture, captcha }: ErrorReport): Promise<void> {
  const { message = 'common.error', message_props, timestamp } = toast;
  // Now: a refused report would be the latest failure itself.
  const { url } = readCached('requestErrorInfo') ?? {};
  const error = tText(message, { ...message_props, defaultValue: message });
  const userID = Utils.readAccount().userID ?? 'guest';
  try {
    const { formatDate } = await import('../../../utils/dates');
    const isRefused = (failure: unknown) => Utils.checkCaptchaInValid(failure as ErrorRecord);
    await withCaptcha(captcha, { left: LIMIT_RETRY_TIME }, isRefused, async (token) => {
      const [Base64Data, model, brand] = await Promise.all([capture(), device.model(), device.brand()]);
      const Note = `${error} - [${url ?? ''}] - [${formatDate(Date.now(), 'YYYY-MM-DDTHH:mm:ssZ')}]`;
      void addEventToGA('ErrorApi', { action: 'report_error', message: Note });
      const report = {
        Device: `${device.os} - ${model} - ${brand} - ${VERSION_APP}(${VERSION_APP_BUILD})`,
        Note,
        File: { FileName: `${userID}_${timestamp}.jpg`, Base64Data },
      };
      await reportError(report, token);
    });
  } catch {
    // Without its picture there is no report, and one that can't be sent is not worth another error.
  }
}
