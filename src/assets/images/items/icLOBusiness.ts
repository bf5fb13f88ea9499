/*
 * Wraps Lucide's business briefcase, passing a soft value of 0.14.
 */
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business';
import { icon } from '../drawing';

export default icon(BriefcaseBusiness, { soft: 0.14 });
