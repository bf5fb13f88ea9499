/*
 * Feeds failed answers to the error readers and checks what each draws from the same body: a
 * sentence or text key for people, a code, and whether a two-factor code or a captcha is wanted.
 * The readers keep no state, so rows can stand in any order.
 */
import { Utils } from '.';

// An empty sentence is passed over: in the second row the blank Detail yields to the outer
// message, which goes before the inner Message.
test.each([
  [{ Error: { Detail: 'Closed today', Message: 'b' }, message: 'c' }, 'Closed today'],
  [{ Error: { Detail: '', Message: 'b' }, message: 'c' }, 'c'],
  [{ Error: { Message: 'b' }, error: { message: 'd' } }, 'b'],
  [{ Error: { Detail: 'invalid argument' } }, 'common.error'],
  [{ error: { message: 'Not enough balance' } }, 'validator.balance_not_enough'],
  [{ detail: 'The loan is taken.', message: 'c' }, 'The loan is taken.'],
  [{ Error: null, error: null, message: null }, 'common.error'],
  ['<html>', 'common.error'],
  [undefined, 'common.error'],
])('what is told of the answer %j', (data, message) => {
  expect(Utils.getErrorRequestMessage({ status: 400, data })).toBe(message);
});

// Code 0 is falsy, so the status 500 stands in for it. Status 403 alone asks for a second factor,
// which is why both flags hold in the fourth row.
test.each([
  [{ status: 400, data: { Error: { Code: -1045 } } }, -1045, true, false],
  [{ status: 400, data: { code: 'invalid_otp_sms' } }, 'invalid_otp_sms', true, false],
  [{ status: 400, data: { error: { code: -1076 } } }, 400, false, true],
  [{ status: 403, data: { Error: { Code: -1076 } } }, -1076, true, true],
  [{ status: 500, data: { Error: { Code: 0 } } }, 500, false, false],
  [{}, undefined, false, false],
])('what is wanted after %j', (error, code, isTwoFactor, isCaptcha) => {
  expect(Utils.getErrorResponseCode(error)).toBe(code);
  expect(Utils.isTwoFactor(error)).toBe(isTwoFactor);
  expect(Utils.checkCaptchaInValid(error)).toBe(isCaptcha);
});
