import { HtmlViewer, openLink } from '@/components/text/HtmlViewer';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { withLinks } from './withLinks';

/** The text of a letter. Its markup can't run scripts or load anything, and links only open after a notice. */
export function LetterText({ children }: { children?: string | null }) {
  const { navigate } = useModule<typeof layouts.redesign>();
  if (!children) return null;
  const open = (link: string) =>
    /^https?:/i.test(link) ? navigate('leavingPage', { link }) : openLink(link);
  return <HtmlViewer value={withLinks(children)} onLink={open} />;
}
