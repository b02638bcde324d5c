import { useStore } from 'react-redux';
import { Rating } from '@/components/form/Rating';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { ask } from '@/slices/flowMiddleware';
import { booking } from '../state';
import type { OpenVisit } from '../visit/useVisit';
import { ratingRequest } from './ratingRequest';

/** Asks how the booking went. The rating is sent once, as soon as it is chosen. */
export function VisitRating({ visit }: { visit: OpenVisit }) {
  const store = useStore<object>();
  const texts = useTexts('appointmentScheduling');
  const [stars, setStars] = useKeptState('stars', 0);
  const [state, setState] = useKeptState<'open' | 'sending' | 'sent' | 'failed'>('rating', 'open');
  const rate = async (given: number) => {
    setStars(given);
    setState('sending');
    const request = ratingRequest(store.getState(), visit, given);
    const { ended } = await ask(store, booking.actions.BookAppointmentRatingRequest(request));
    setState(ended === 'succeeded' ? 'sent' : 'failed');
  };
  return (
    <>
      <Rating
        title={texts.wasBookingEasy}
        rating={stars}
        onRate={rate}
        disabled={state === 'sending' || state === 'sent'}
        error={state === 'failed' ? texts.ratingFailed : undefined}
      />
      {state === 'sent' ? (
        <AppText variant="note" role="status">
          {texts.thanksForRating}
        </AppText>
      ) : null}
    </>
  );
}
