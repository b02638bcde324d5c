import { useStore } from 'react-redux';
import { openWebPage } from '@/components/outside/openWebPage';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { linkTarget } from '@/links/linkTarget';
import { useGoToPage } from '@/links/useGoToPage';
import { getNavigationData } from '@/member/links/navigationKeys';

/** Opens links from the plan's editors, inside or outside the app. The tour must render the `terms`. */
export function useEditorsLinks() {
  const { getState } = useStore<object>();
  const goToPage = useGoToPage();
  const { leave, terms } = useLeaveApp(openWebPage);
  const openLink = (link?: string) => {
    const target = linkTarget({ link }, getNavigationData(getState()));
    if (target?.type === 'link') goToPage({ on: 'menu', key: target.link });
    else if (target) leave(target.link);
  };
  return { openLink, terms };
}
