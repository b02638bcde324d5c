import { useStore } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { FEWEST_LETTERS } from '../start/useSuggestions';

/** The older search requires names of at least three letters. Tells the member so, and leaves the list as it is. */
export function useNameCheck() {
  const { dispatch, getState } = useStore<object>();
  const { providerSearch: title, nameTooShort: message } = useTexts('providerSearch');
  return (name = myCareTeam.read(getState()).ChangeDoctorName ?? '') => {
    if (!name || name.length >= FEWEST_LETTERS) return;
    showAlert({ title, message, dismissable: false });
    dispatch(myCareTeam.actions.actionChangeDoctorName(null));
  };
}
