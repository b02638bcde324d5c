/*
 * Offers a button that requests the care plan again and then empties the list of removed cards.
 */
import { useDispatch, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { dashboard } from '@/member/dashboard';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { useOutcome } from '@/slices/useOutcome';
import { carouselRequest } from '../homeRequests';

const { getCarouselRequest, changeLimitedDeleteArr } = dashboard.actions;

/** Reloads the care plan after the member has removed some of its cards. */
export function MoreCards() {
  const dispatch = useDispatch();
  const { getState } = useStore<object>();
  const { moreTasks } = useTexts('dashboard');
  // The list is emptied only on success. Until then getCards goes on filtering by it, so removed
  // cards stay hidden.
  const ask = useOutcome(getCarouselRequest, { succeeded: () => dispatch(changeLimitedDeleteArr([])) });
  const load = () => {
    sendEvent('Dashboard page', 'carousel scenario', 'user clicked on load more carousel button ');
    // Reads the store at the press, so the payload is current and store changes cause no render.
    return ask(carouselRequest(getState()).payload);
  };
  return <AppButton kind="link" title={moreTasks} onPress={load} />;
}
