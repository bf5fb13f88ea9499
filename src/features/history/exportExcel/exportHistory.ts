import dayjs from 'dayjs';
import { downloadFile } from '../../../api';
import { t } from '../../../i18n';
import { type Download, files } from '../../../platform/files';
import { permissions } from '../../../platform/permissions';
import { settings } from '../../../settings';
import { setAlert, tellDone, tellPlainly } from '../../../store';
import { type ErrorRecord, Utils } from '../../../utils';

/** Both days as "YYYY-MM-DD". */
export interface Range {
  from: string;
  to: string;
}

export interface Export {
  /** Below the backend's address, maybe with a query. */
  url: string;
  /** The middle of the file's name. */
  name: string;
  range: Range;
  /** Whether the range is asked for. */
  hasRange: boolean;
}

export function addressOf({ url, range, hasRange }: Omit<Export, 'name'>): string {
  const address = settings.DOMAIN_URL + url;
  if (!hasRange) return address;
  return `${address}${address.includes('?') ? '&' : '?'}from_date=${range.from}&to_date=${range.to}`;
}

export const fileName = (name: string, now: number) => `Tarvelle_${name}_${dayjs(now).format('MMDDYYHHmmss')}.xlsx`;

/** Whether files may be saved; if not, the way to the settings is shown. */
export async function checkStorage(): Promise<boolean> {
  try {
    if ((await permissions.check('storage')) === 'granted') return true;
  } catch {
    return false;
  }
  const buttons = [
    { text: 'common.button.cancel', style: 'cancel' as const },
    { text: 'scan_qr_code.go_setting', onPress: () => void permissions.openSettings() },
  ];
  setAlert('', 'export_excel.permission_require', buttons, true, 'fail');
  return false;
}

const headers = { Accept: 'application/json', 'Content-Type': 'application/octet-stream' };

/** Without an answer nobody knows whether there is anything to export. */
const isAnswered = ({ status = 500 }: ErrorRecord) => status < 500;

function tellFailure(failure: ErrorRecord, { from, to }: Range) {
  const values = { from: Utils.formatDate(from), to: Utils.formatDate(to) };
  const close = { text: 'common.button.close' };
  if (isAnswered(failure)) setAlert('', t('account_activity.overview_report_empty', values), [close]);
  else tellPlainly('common.error');
}

/** Fetches a history as a spreadsheet, saves it and shows it. */
export async function exportHistory(wanted: Export): Promise<void> {
  let file: Download;
  try {
    file = await downloadFile(addressOf(wanted), 'xlsx', headers);
  } catch (failure) {
    tellFailure(failure as ErrorRecord, wanted.range);
    return;
  }
  try {
    await files.keep(file, fileName(wanted.name, Date.now()));
  } catch {
    return;
  }
  tellDone();
}
