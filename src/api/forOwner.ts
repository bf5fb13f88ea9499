import { isOpen, untilOpen } from '../navigation/navigationRef';
import { thisCustomer } from './auth/session';

/**
 * What comes of an errand is for whoever began it: if the application has been locked meanwhile, they hear of it once
 * they are back, and no other customer does.
 */
export async function forOwner<Result>(errand: () => Promise<Result>): Promise<Result> {
  const isTheirs = thisCustomer();
  const wasOpen = isOpen();
  const owner = async () => {
    if (wasOpen) await untilOpen();
    if (!isTheirs()) await new Promise(() => undefined);
  };
  try {
    const result = await errand();
    await owner();
    return result;
  } catch (failure) {
    await owner();
    throw failure;
  }
}
