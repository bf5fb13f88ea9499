import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';

/** What new customers ask and tell beside the sign-up itself. */
export const SignUpServices = {
  /** Whether somebody invites with this code. */
  isInvitation: async (referralCode: string) =>
    (await fetchTool.get('api/auth/check-referral-code', { params: { referralCode } })) !== false,
  /** Where they got the application from, if the platform knows. */
  getSource: () => fetchTool.get<string>('api/system/ip-track-info?category=Download App'),
  /** What an account elsewhere did not tell. */
  complete: (data: { Email: string; UserName: string }): Order => ({ url: 'api/auth/update-username', data }),
};
