/*
 * Renders a row that records an event and then opens the `resources` page. It navigates through
 * `NavigationService`, so the pages that show it needn't pass anything in.
 */
import LifeBuoy from 'lucide-react-native/icons/life-buoy';
import { LinkRow } from '@/components/buttons/LinkRow';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';

/** A link to information that is available without signing in. */
export function Resources() {
  const { helpAndResources } = useTexts('login');
  const open = () => {
    sendEvent('forgot userId scenario', 'resources', 'user clicked on resources icon');
    NavigationService.navigate('resources');
  };
  return <LinkRow icon={LifeBuoy} title={helpAndResources} onPress={open} />;
}
