import { ActivityServices, type RecordID } from '../../../api';
import type { ScreenProps } from '../../../components/pages/screen';
import { Validators } from '../../../utils';
import { refusalOf } from '../parts/refusalOf';
import { SupportForm } from './SupportForm';

/** Asks support about a withdrawal. */
export const AccountActivityZendesk = ({ route }: ScreenProps<{ id: RecordID }>) => (
  <SupportForm
    isScrolling
    id={route.params.id}
    label="zendesk.note"
    validate={Validators.required}
    requestOf={(content) => ActivityServices.askAboutWithdrawal(route.params.id, content)}
    failureOf={(error) => ({ message: refusalOf(error) })}
  />
);
