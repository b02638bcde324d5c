import { format } from 'date-fns/format';

/** The member's local time in the format of the records of onboarding and the planning center. */
export const recordTime = () => format(new Date(), 'MM/dd/yyyy, h:mm:ss aaa');

/** "March 5th 2026, 3:07:09 pm": the format that some pages are known to use. */
export const writtenRecordTime = () => format(new Date(), 'MMMM do yyyy, h:mm:ss aaa');
