import { ChatServices } from '../../../api';
import { thisSession } from '../../../api/auth/session';

type Id = number | string;

let owner: object | undefined;
let wanted: Id | null = null;
let told: Id | null | undefined = null;
/** In which session a report is on its way: with that, it is over. */
let isTelling = () => false;

/** One report after the other: an earlier one that came late would count as the last word. */
async function tell() {
  if (isTelling()) return;
  isTelling = thisSession();
  while (told !== wanted) {
    told = wanted;
    await ChatServices.setViewing(wanted);
  }
  isTelling = () => false;
}

/** Tells the platform which conversation somebody looks at: whoever doesn't look is sent a notification. */
export const viewing = {
  begin(screen: object, id: Id) {
    owner = screen;
    wanted = id;
    // Who comes back says so again: the platform can have forgotten it.
    told = undefined;
    void tell();
  },
  /** Only of what this screen has told last. */
  end(screen: object) {
    if (owner !== screen) return;
    owner = undefined;
    wanted = null;
    void tell();
  },
};
