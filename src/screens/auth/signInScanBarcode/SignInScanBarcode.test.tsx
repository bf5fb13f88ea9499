import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../../backend/forTests';
import { getCurrentRoute } from '../../../navigation';
import { permissions } from '../../../platform/permissions';
import { open } from '../forTests';

jest.mock('../../../platform/permissions', () => ({ permissions: { check: jest.fn(), request: jest.fn() } }));
let mockRead: (text: string) => void;
jest.mock('../../../platform/camera', () => ({
  BarcodeCamera: ({ onRead }: { onRead: (text: string) => void }) => {
    mockRead = onRead;
    return null;
  },
}));
jest.mock('../../../navigation/screenOf', () => ({
  screenOf: (route: string) =>
    route === 'SIGN_IN_SCAN_BARCODE' ? require('./SignInScanBarcode').SignInScanBarcode : () => null,
}));

const backend = backendForTests();
const approvals: unknown[] = [];
beforeAll(() => {
  const take = backend.world.faults.take.bind(backend.world.faults);
  backend.world.faults.take = (method, path) => {
    if (path.includes('authen-login-qr')) approvals.push(path);
    return take(method, path);
  };
});

/** A browser's code, with as many minutes left. */
function codeOf(browser: string, minutes = 3) {
  const attempts = backend.world.keep('webSignIns', () => new Map<string, { userAgent: string; expires: number }>());
  const expires = backend.world.clock.now() + 180_000;
  attempts.set(browser, { userAgent: browser, expires });
  const at = (time: number) => new Date(time).toISOString();
  const Expired = at(Date.now() + minutes * 60_000);
  return JSON.stringify({ UserAgent: `${browser}/7.0 Windows`, LoginAt: at(Date.now()), Expired, LoginCode: browser });
}

async function start(state: 'granted' | 'blocked' = 'granted') {
  jest.mocked(permissions.check).mockResolvedValue(state);
  approvals.length = 0;
  await open(backend, 'SIGN_IN_SCAN_BARCODE');
  await screen.findByText('Scan QR Code');
}
const read = (text: string) => act(async () => mockRead(text));
/** An alert takes its time to go: the next one can have the same buttons. */
async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await fireEvent.press(button);
  await waitFor(() => expect(screen.queryByRole('button', { name }) === null).toBe(true));
}

test('the browser that was asked about is signed in, not the next one in sight', async () => {
  await start();
  await read(codeOf('Chrome'));
  await read(codeOf('Firefox'));
  expect(await screen.findByText('Chrome 7 - Windows.')).toBeTruthy();
  await press('Log In');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('SECURITY'));
  const attempts = backend.world.keep('webSignIns', () => new Map<string, { approvedBy?: string }>());
  expect([attempts.get('Chrome')?.approvedBy, attempts.get('Firefox')?.approvedBy]).toEqual([
    'ada@example.com',
    undefined,
  ]);
});

test('codes that are about something else, late or used', async () => {
  await start();
  await read('{"pay":5}');
  await read(codeOf('Chrome', -1));
  await press('Log In');
  await screen.findByText(/This QR code is invalid/);
  expect(approvals).toEqual([]);
  await press('Try again');
  await read('https://example.com');
  await screen.findByText(/This QR code is invalid/);
  await press('Try again');
  backend.world.faults.add({ path: 'authen-login-qr', kind: 'drop' });
  await read(codeOf('Chrome'));
  await press('Log In');
  await screen.findByText(/This QR code is invalid/);
  expect(approvals).toHaveLength(1);
  await press('Cancel');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('SECURITY'));
});

test('without the camera there is a way to the settings', async () => {
  await start('blocked');
  expect(await screen.findByRole('button', { name: 'Go setting' })).toBeTruthy();
});
