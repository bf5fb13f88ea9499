import { act } from '@testing-library/react-native';
import { screenRecorder } from '../platform/screenRecorder';
import { settings } from '../settings';
import { setUserProfile, signOut, store, type UserInternal, updateReduxAction } from '../store';
import { navigate, type PlainRoute, resetTo } from '.';
import { openApp } from './forTests';

jest.mock('./screenOf', () => ({ screenOf: () => () => null }));

/** Answers when it is told to, as a phone does that has other things to do. */
let isRecording = false;
let answer: (() => void) | undefined;
const setup = jest.spyOn(screenRecorder, 'setup');
const identify = jest.spyOn(screenRecorder, 'setUserIdentifier');
jest.spyOn(screenRecorder, 'startRecording').mockImplementation(async () => {
  isRecording = true;
});
jest.spyOn(screenRecorder, 'stopRecording').mockImplementation(async () => {
  isRecording = false;
});
const ask = jest.spyOn(screenRecorder, 'isRecording').mockImplementation(async () => isRecording);

async function start(internal: UserInternal | undefined) {
  jest.replaceProperty(settings, 'ENV_TYPE', 'production');
  store.dispatch(updateReduxAction('userInternal', internal));
  store.dispatch(setUserProfile({ ID: 1001, Email: 'ada@example.com' }));
  await openApp();
  await act(() => resetTo([{ name: 'MAIN' }]));
}

test.each([
  ['nobody knows whether they work here', undefined],
  ['they work here', { internal_user: true }],
])('no film when %s', async (_case, internal) => {
  await start(internal);
  expect(setup).not.toHaveBeenCalled();
});

test('films a customer, and none of their secrets', async () => {
  await start({ internal_user: false });
  expect(isRecording).toBe(true);
  expect(identify).toHaveBeenLastCalledWith(
    '1001',
    expect.objectContaining({ name: 'ada@example.com', screen: 'HOME' }),
  );

  const unseen = [
    'SIGN_IN',
    'ACCOUNT',
    'GOOGLE_AUTHENTICATION_ENABLE',
    'APTO_GROUP',
    'SUBMIT_KYC_GROUP',
    'ACCREDITATION',
    'EVOUCHER_HISTORY',
    'CHAT_SUPPORT_THREAD',
    'CHAT_SUPPORT_REPLY',
    'BUDGETING_BOTTOM_TAB',
  ] as PlainRoute[];
  for (const screen of unseen) {
    await act(() => navigate('INVEST'));
    expect([screen, isRecording]).toEqual([screen, true]);
    await act(() => navigate(screen));
    expect([screen, isRecording]).toEqual([screen, false]);
  }

  await act(() => navigate('HOME'));
  await act(() => store.dispatch(signOut()));
  expect(isRecording).toBe(false);
});

test('a late answer does not stop the film of the next screen', async () => {
  await start({ internal_user: false });
  ask.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answer = () => resolve(true);
      }),
  );
  await act(() => navigate('BLOG'));
  await act(() => navigate('HOME'));
  await act(() => answer?.());
  expect(isRecording).toBe(true);
});
