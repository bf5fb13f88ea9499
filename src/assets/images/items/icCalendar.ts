/*
 * Lucide's calendar with marked days, at size 18.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { icon } from '../drawing';

export default icon(CalendarDays, { size: 18 });
