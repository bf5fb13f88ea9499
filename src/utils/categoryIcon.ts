/*
 * Looks a drawing up by the category's code, for some codes together with the direction, and falls
 * back to the default one.
 */
import { Images } from '../assets/images';

const withDirection = ['others', 'transfer'];

/** The drawing of a budgeting category. */
export function getCategoryIcon(code?: string | null, direction?: string | null) {
  // The hyphen goes again below, so the key is code and direction run together.
  const name = direction && withDirection.includes(code ?? '') ? `${code}-${direction}` : (code ?? '');
  return Images.icCategory[name.replace(/[!@#$%^&*_-]/g, '')] ?? Images.icCategory.defaulticon;
}
