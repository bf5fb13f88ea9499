import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../../backend/forTests';
import { leave, visit } from '../../../navigation/forTests';
import { files } from '../../../platform/files';
import { openLink } from '../../../platform/openLink';
import type { PdfViewProps } from '../../../platform/pdf';
import { settings } from '../../../settings';

let view: PdfViewProps;
jest.mock('../../../platform/pdf', () => ({
  PdfView: (props: PdfViewProps) => {
    view = props;
    return null;
  },
}));
jest.mock('../../../platform/files', () => ({ files: { download: jest.fn(), keep: jest.fn() } }));
jest.mock('../../../platform/openLink', () => ({ openLink: jest.fn() }));

backendForTests();
const download = jest.mocked(files.download);
const agreement = `${settings.DOMAIN_URL}lo-api/lo-investment/assignment-agreement/42/`;
const copy = { status: 200, mimeType: 'application/pdf', path: '/tmp/agreement.pdf' };

const open = (params: { url?: string; id?: number }) =>
  visit('ada@example.com', { name: 'PDF_VIEWER', params: { title: 'Agreement', ...params } });
afterEach(async () => {
  await leave();
  jest.clearAllMocks();
});

test('an agreement is fetched in its owner’s name, counted, and handed over as it was loaded', async () => {
  download.mockResolvedValue(copy);
  await open({ id: 42 });
  await waitFor(() => expect(view.path).toBe(copy.path));
  expect(download.mock.calls).toEqual([
    [agreement, expect.objectContaining({ Authorization: expect.any(String) }), 'pdf'],
  ]);
  await waitFor(() => view.onPage(2, 7));
  await screen.findByText('Page 2/7');
  await fireEvent.press(screen.getByRole('button', { name: 'Download' }));
  expect(files.keep).toHaveBeenCalledWith(copy, 'Agreement.pdf');
});

test('nobody else’s server learns who asks; what can’t be had is told, and its address still opens', async () => {
  download.mockResolvedValueOnce({ ...copy, status: 403 }).mockResolvedValue(copy);
  const url = `${settings.DOMAIN_URL.slice(0, -1)}.elsewhere.example/a.pdf`;
  await open({ url, id: 42 });
  const again = await screen.findByRole('button', { name: 'Try again' });
  expect(download.mock.calls).toEqual([[url, {}, 'pdf']]);
  await fireEvent.press(screen.getByRole('button', { name: 'Download' }));
  expect(openLink).toHaveBeenCalledWith(url);
  await fireEvent.press(again);
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull());
});
