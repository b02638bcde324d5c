import { StackActions } from '@react-navigation/native';
import { showAlert } from '@/components/feedback/showAlert';
import { getLanguageContent } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { isPlanEntered } from '@/session/settings';
import { DRAFTS } from '../conversations';
import type { Store } from '../openFolder';

function openDrafts() {
  const params = { folder: DRAFTS };
  const isThere = NavigationService.getRouteName() === 'messageCenter';
  if (isThere) NavigationService.dispatch(StackActions.replace('messageCenter', params));
  else NavigationService.navigate('messageCenter', params);
}

/** Says that a letter has been saved as a draft, and why. If a plan is open, offers a link to the drafts. */
export function tellKept(
  { getState }: Pick<Store, 'getState'>,
  why: 'keptAsDraft' | 'perhapsSent' | 'interruptedKept',
) {
  const { general, messageCenter: texts } = getLanguageContent(getState());
  const way = [
    { title: general.ok, cancels: true },
    { title: texts.openDrafts, onPress: openDrafts },
  ];
  // The link is left out while a plan is still opening, because that may first ask the member something.
  showAlert({ message: texts[why], buttons: isPlanEntered(getState()) ? way : undefined });
}
