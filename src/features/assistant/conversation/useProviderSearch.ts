import { useDispatch } from 'react-redux';
import { useChosenPlace } from '@/care/place/useChosenPlace';
import { myCareTeam } from '@/care/state';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

const PRIMARY_CARE = { label: 'Primary Care', value: '01' };

/** Opens the search for primary care physicians near the member's home. */
export function useProviderSearch() {
  const dispatch = useDispatch();
  const { title_primaryCare: title } = useTexts('chatBot');
  const { goHome } = useChosenPlace();
  return () => {
    dispatch(myCareTeam.actions.actionChangeSelectedProviderType(PRIMARY_CARE));
    goHome?.();
    NavigationService.navigate('findCare', {
      screen: 'providerSearch',
      wanted: { title, categoryCode: PRIMARY_CARE.value },
    });
  };
}
