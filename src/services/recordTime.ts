import { format } from 'date-fns/format';

/** The member's own time, as the records of onboarding and of the planning center keep it. */
export const recordTime = () => format(new Date(), 'MM/dd/yyyy, h:mm:ss aaa');
