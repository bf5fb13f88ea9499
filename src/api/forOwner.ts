import { isOpen, untilOpen } from '../navigation/navigationRef';
import { noAnswer } from '../utils/noAnswer';
import { thisCustomer, thisSession } from './auth/session';

/**
 * What comes of an errand is for whoever began it: if the application has been locked meanwhile, they hear of it once
 * they are back, and no other customer does. That their session is over, the sign-in form tells alone.
 */
export async function forOwner<Result>(errand: () => Promise<Result>): Promise<Result> {
  const isTheirs = thisCustomer();
  const isSame = thisSession();
  const wasOpen = isOpen();
  const owner = async () => {
    if (wasOpen) await untilOpen();
    if (!isTheirs()) await noAnswer();
  };
  try {
    const result = await errand();
    await owner();
    return result;
  } catch (failure) {
    if (!isSame()) await noAnswer();
    await owner();
    throw failure;
  }
}
