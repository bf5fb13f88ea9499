import { act, render, screen, userEvent } from '@testing-library/react-native';
import { ActionSheetIOS } from 'react-native';
import { imagePicker, type PickResult } from '../../../platform/imagePicker';
import { permissions } from '../../../platform/permissions';
import { store } from '../../../store';
import { UploadFiles } from '.';

jest.mock('../../../platform/imagePicker', () => ({ imagePicker: { library: jest.fn(), camera: jest.fn() } }));
jest.mock('../../../platform/permissions', () => ({ permissions: { check: jest.fn(), request: jest.fn() } }));

const photo = (fileSize: number): PickResult => ({ asset: { uri: 'file:///a/b.jpg', type: 'image/jpeg', fileSize } });

/** Opens the row and takes an entry of its menu: 1 is the camera, 2 the library. */
async function pick(entry: number, result: PickResult) {
  jest.mocked(entry === 1 ? imagePicker.camera : imagePicker.library).mockResolvedValue(result);
  const onChange = jest.fn();
  jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation((_options, choose) => choose(entry));
  await render(<UploadFiles title="Proof" onChange={onChange} error />);
  await userEvent.press(screen.getByRole('button'));
  await act(() => new Promise((done) => setTimeout(done)));
  return onChange;
}

test('a photo of exactly the limit is taken, and the error goes', async () => {
  const onChange = await pick(2, photo(2_097_152));
  expect(onChange).toHaveBeenCalledWith(expect.objectContaining({ name: expect.stringMatching(/^\d+\.jpeg$/) }));
  expect(screen.getByText('b.jpg')).toBeTruthy();
  expect(screen.queryByText('Required')).toBeNull();
});

test('a larger one is refused, but not from the camera', async () => {
  expect(await pick(2, photo(2_097_153))).not.toHaveBeenCalled();
  expect(store.getState().toast.toasts[0]?.message_props).toEqual({ value: '2MB' });
  expect(await pick(1, photo(5_000_000))).toHaveBeenCalled();
});

test('a library that may not be opened leads to the settings, a cancel to nothing', async () => {
  jest.mocked(permissions.check).mockResolvedValue('blocked');
  expect(await pick(2, { cancelled: true })).not.toHaveBeenCalled();
  expect(store.getState().toast.alert).toBeNull();
  await pick(2, { failed: true });
  expect(permissions.check).toHaveBeenCalledWith('photos');
  expect(store.getState().toast.alert?.des).toBe('upload_files.permission_photo');
});
