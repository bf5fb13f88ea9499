/*
 * Runs the pickers with the platform mocked: each test decides what the library, the camera, the
 * permission check or the document picker answers, then looks at what reached the callback or the
 * alert.
 */
import { showSystemAlert } from '../../../platform/alert';
import { pickDocument } from '../../../platform/documentPicker';
import { imagePicker } from '../../../platform/imagePicker';
import { permissions } from '../../../platform/permissions';
import { chooseDocument, pickImageAsync, takePictureAsync } from '.';

// Jest lifts these calls above the imports, so the pickers already get the mocks when they are
// loaded.
jest.mock('../../../platform/imagePicker', () => ({ imagePicker: { library: jest.fn(), camera: jest.fn() } }));
jest.mock('../../../platform/documentPicker', () => ({ pickDocument: jest.fn() }));
jest.mock('../../../platform/permissions', () => ({ permissions: { check: jest.fn(), request: jest.fn() } }));
jest.mock('../../../platform/alert', () => ({ showSystemAlert: jest.fn() }));

const callback = jest.fn();
// Forgets the calls but not the answers that were set, so a test has to set those it depends on.
beforeEach(() => jest.clearAllMocks());

// On the phone the name is the end of the address; the browser's address ends in an id, so there
// `fileName` has to win.
test.each([
  ['on a phone', 'file:///films/IMG_7.MOV', undefined],
  ['in a browser', 'blob:http://localhost/1b9d6bcd', 'IMG_7.MOV'],
])('a film keeps its name, a photo is named by the moment: %s', async (_case, uri, fileName) => {
  const asset = { uri, fileName, type: 'video/quicktime', fileSize: 9 };
  jest.mocked(imagePicker.library).mockResolvedValue({ asset });
  await pickImageAsync(callback, { mediaType: 'video' });
  // Without `mediaType` the same asset counts as a picture: thirteen digits of milliseconds, then
  // the second half of its MIME type.
  await pickImageAsync(callback);
  expect(callback.mock.calls.map(([file]) => file.name)).toEqual([
    'IMG_7.MOV',
    expect.stringMatching(/^\d{13}\.quicktime$/),
  ]);
});

// The state is the one found before asking. Only a refusal from earlier leads to the alert; with
// "granted" the failure stays silent.
test.each([
  ['granted', 0],
  ['blocked', 1],
] as const)('a camera that does not open although the permission is %s', async (state, alerts) => {
  jest.mocked(imagePicker.camera).mockResolvedValue({ failed: true });
  jest.mocked(permissions.check).mockResolvedValue(state);
  await takePictureAsync(callback);
  expect(permissions.request).toHaveBeenCalledWith('camera');
  expect(showSystemAlert).toHaveBeenCalledTimes(alerts);
  expect(callback).not.toHaveBeenCalled();
});

// The first call finds nothing picked, the second a rejection; that one must be caught inside, or
// the `await` would throw here.
test('a document picker that is closed or fails calls nothing', async () => {
  jest.mocked(pickDocument).mockResolvedValueOnce(undefined).mockRejectedValueOnce(new Error('gone'));
  await chooseDocument(callback);
  await chooseDocument(callback);
  expect(callback).not.toHaveBeenCalled();
});
