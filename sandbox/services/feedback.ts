import { feedbackOperations } from '../../src/services/member/feedback';
import { type Asking, answer } from '../answering';

/** What the plan was told about doctors and about the app. */
export const incidentsOf = ({ memory }: Pick<Asking, 'memory'>) =>
  memory.get('incidents', (): { number: string; subject: string; message: string }[] => []);

let last = 70_000;

answer(feedbackOperations, {
  // The letter about it arrives with all others: see messages/compose.
  postFeedbackSmartIT: call => {
    const { subject, message } = call.request;
    const number = `INC${++last}`;
    incidentsOf(call).push({ number, subject, message });
    return { data: { incidentNumber: number, topicId: 'TP7' } };
  },
});
