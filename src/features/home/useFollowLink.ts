import { useContext } from 'react';
import type { LinkOut } from '@/links/steps';
import { useGoToPage } from '@/links/useGoToPage';
import { ModuleContext, type OpenModule } from '@/navigation/useModule';
import type { layouts } from './screens';

/**
 * Opens a link from the plan's editors. If it leaves the app, members first see a notice: a page of the current home,
 * or whatever `askTerms` shows.
 */
export function useFollowLink(askTerms?: (link: LinkOut) => void) {
  const module = useContext(ModuleContext) as OpenModule<typeof layouts.navredesign> | null;
  const goToPage = useGoToPage();
  return (link: string, label?: string) => {
    if (!link.includes('http')) goToPage({ on: 'card', link, type: 'external', label });
    else if (askTerms) askTerms({ link });
    else module?.navigate('Disclaimer', { link });
  };
}
