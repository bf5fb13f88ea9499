/*
 * Lets signed-in customers change their password, their picture and where their balance lies. Each
 * handler writes straight to the customer it is given, and its own checks throw before that, so a
 * refused request changes nothing.
 */
import { type Area, refuse } from '../api.ts';
import { endSessions } from './sessions.ts';
import { keepFile } from './storage.ts';

/** What customers change of their own account. */
export const settings: Area = (api, world) => {
  api.post('api/auth/change-password', ({ customer, body, headers }) => {
    const { OldPassword, NewPassword, ConfirmNewPassword } = body;
    if (!OldPassword || OldPassword !== customer.password) throw refuse(-1001, 'Invalid password');
    if (!NewPassword || NewPassword !== ConfirmNewPassword) {
      throw refuse(-9000, 'The new password and its confirmation aren’t the same.');
    }
    if (String(NewPassword).length < 8) throw refuse(-9000, 'Please choose a password with at least 8 characters.');
    customer.password = NewPassword;
    // Sessions are kept under the bare token, hence the cut prefix. Without the header nothing is
    // spared, and this session ends too.
    endSessions(world, customer, headers.authorization?.replace(/^Bearer /, ''));
    return true;
  });

  api.post('api/auth/update-avatar', ({ customer, body, headers }) => {
    const content = Buffer.from(String(body.Base64Data ?? ''), 'base64');
    customer.profile.AvatarURL = keepFile(world, String(body.FileName ?? ''), content, headers);
    return true;
  });

  // Its interest has been paid up to now, as before every request.
  api.put('api/auth/flex-or-primetrust', ({ customer, body }) => {
    // A text such as 'false' would count as true later on, so it is refused.
    if (typeof body.FlexOrPrimetrust !== 'boolean') throw refuse(-9000, 'invalid argument');
    customer.profile.FlexOrPrimetrust = body.FlexOrPrimetrust;
    return true;
  });
};
