import { useDispatch, useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { FeatureHost } from '@/module/FeatureHost';
import type { Layouts } from '@/module/FeatureModule';
import { getLanguageOfSignIn, settings } from '@/session/settings';
import type { TypedFields } from '../state';
import { useEntry } from './useEntry';

interface EntranceProps {
  name: string;
  layouts: Layouts;
  /** By default, the first screen in the table opens. */
  screen?: string;
  /** What the person has already typed on another of these pages. */
  typed?: TypedFields;
}

const layoutOf = () => 'frog';

/**
 * Shows a route for people who aren't signed in. Its texts must be loaded first, because only those of the sign-in page
 * are part of the app.
 */
export function Entrance({ typed, ...module }: EntranceProps) {
  const isOpen = useEntry(typed);
  const dispatch = useDispatch();
  const { contentFetching } = useSelector(settings.read);
  const language = useSelector(getLanguageOfSignIn);
  const hasTexts = useTexts('registration').next !== '';
  if (hasTexts && !isOpen) return null;
  if (hasTexts) return <FeatureHost link={{}} layoutOf={layoutOf} {...module} />;
  const retry = () => dispatch(settings.actions.contentManagementRequest({ language }));
  return (
    <>
      <AppHeader text="" />
      <Screen>
        <PageState state={contentFetching ? 'loading' : 'failed'} onRetry={retry} />
      </Screen>
    </>
  );
}
