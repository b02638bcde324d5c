import { format } from 'date-fns/format';

/** The member's own time, as the records of onboarding and of the planning center keep it. */
export const recordTime = () => format(new Date(), 'MM/dd/yyyy, h:mm:ss aaa');

/** "March 5th 2026, 3:07:09 pm": some pages are known to write it out. */
export const writtenRecordTime = () => format(new Date(), 'MMMM do yyyy, h:mm:ss aaa');
