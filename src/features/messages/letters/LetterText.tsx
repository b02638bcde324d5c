import { HtmlViewer, openLink } from '@/components/text/HtmlViewer';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { withLinks } from './withLinks';

/** The words of a letter. Nothing in its markup runs or loads, and a page opens only after the notice. */
export function LetterText({ children }: { children?: string | null }) {
  const { navigate } = useModule<typeof layouts.redesign>();
  if (!children) return null;
  const open = (link: string) =>
    /^https?:/i.test(link) ? navigate('leavingPage', { link }) : openLink(link);
  return <HtmlViewer value={withLinks(children)} onLink={open} />;
}
