/*
 * Loads one authorization by its id and hands the reading to the shared details page, together
 * with its number and the date it was received.
 */
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/session/texts';
import { useLanguage } from '@/session/useLanguage';
import { authorizationCalls } from '../slice/authorizationCalls';
import { claims } from '../state';
import { useAnswer } from '../useAnswer';
import { Details } from './Details';

export default function AuthorizationDetails({ id }: { id: string }) {
  const texts = useTexts('authorizations');
  const language = useLanguage();
  const reading = useAnswer(claims, authorizationCalls.getAuthorizations, { claimid: id });
  // Until there is an answer, the empty object keeps this from throwing, and both values are
  // undefined.
  const { certnumber, recievedDate } = reading.answer?.data.breakdown ?? {};
  return (
    <Details
      type="authorizations"
      reading={reading}
      breakdown={[
        [texts.number, certnumber],
        [texts.received, formatDate(recievedDate, 'long', { language })],
      ]}
    />
  );
}
