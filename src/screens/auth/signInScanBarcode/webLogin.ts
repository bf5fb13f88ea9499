import dayjs from 'dayjs';

/** What a browser asks for with the code on its sign-in page. */
export interface WebLogin {
  UserAgent: string;
  LoginAt?: string;
  Expired?: string;
  LoginCode?: string;
}

/** Nothing for a record that is about something else. Throws for what is no record at all. */
export function readWebLogin(text: string): WebLogin | undefined {
  const found = JSON.parse(text) as Partial<WebLogin>;
  return typeof found.UserAgent === 'string' && found.UserAgent ? (found as WebLogin) : undefined;
}

export const isExpired = ({ Expired }: WebLogin) => dayjs(Expired ?? null).isBefore(Date.now());
