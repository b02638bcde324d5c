/*
 * Takes in reports about doctors and the app, and the files that come with them. Each report gets
 * a number and is kept in the memory of the session, where `incidentsOf` finds it; files go to the
 * letter box instead.
 */
import { feedbackOperations } from '../../src/services/member/feedback';
import { type Asking, answer } from '../answering';
import { checkOpenNumber } from '../members/openPlan';
import { keepFile } from '../messages/letterBox';
import { recordOfFile } from '../messages/records';

/** Reports about doctors and about the app. */
export const incidentsOf = ({ memory }: Pick<Asking, 'memory'>) =>
  memory.get('incidents', (): { number: string; subject: string; message: string; reach: unknown }[] => []);

/**
 * Shared by all members, so no two reports get the same number while the program runs. It is
 * raised before use: the first report is INC70001.
 */
let last = 70_000;

answer(feedbackOperations, {
  // A letter with the details arrives like all other messages: see messages/compose.
  postFeedbackSmartIT: call => {
    const { subject, message, feedbackloopRequestDetails } = call.request;
    const { hccid, communicationPreference: reach } = feedbackloopRequestDetails;
    // Comes before the number is drawn and the report is kept, so a call that fails here leaves
    // nothing behind.
    checkOpenNumber(call, hccid);
    const number = `INC${++last}`;
    incidentsOf(call).push({ number, subject, message, reach });
    return { data: { incidentNumber: number, topicId: 'TP7' } };
  },
  feedbackAddAttachment: call => {
    const { fileName, fileType, content } = call.request;
    return { data: recordOfFile(keepFile(`${fileName}.${fileType}`, content, call)) };
  },
});
