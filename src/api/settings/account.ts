import { ownUrls } from '../auth';
import { uploadPatience } from '../fetchTool';
import type { Order } from '../sendOrder';

const order = (name: string, data: object, more?: Partial<Order>): Order => ({
  url: `api/auth/${name}`,
  data,
  // What these change stands in the profile, which is asked for after each.
  changes: [],
  ...more,
});

/** Changes to what an account says of its owner, to be sent by `useOrder`. */
export const AccountOrders = {
  rename: (UserName: string) => order('update-username', { UserName }),
  /** The platform compares the new ones. */
  changePassword: (OldPassword: string, NewPassword: string, ConfirmNewPassword: string) =>
    order('change-password', { NewPassword, OldPassword, ConfirmNewPassword }),
  changePicture: (FileName: string, Base64Data: string) =>
    order('update-avatar', { FileName, Base64Data }, { timeout: uploadPatience }),
  /** Whether the balance earns interest, or lies with the custodian. Whatever counts interest is asked anew. */
  lendBalance: (FlexOrPrimetrust: boolean) =>
    order('flex-or-primetrust', { FlexOrPrimetrust }, { method: 'PUT', changes: [ownUrls.profileInterest] }),
};
