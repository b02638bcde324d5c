import { PageState } from '@/components/PageState';
import { Screen } from '@/components/Screen';
import { NavigationService } from '@/navigation/NavigationService';

/** Says that something did not load, and leads back to where it can be tried again. */
export default function DefaultErrorMessage() {
  return (
    <Screen headerless>
      <PageState state="failed" onRetry={() => NavigationService.goBack()} />
    </Screen>
  );
}
