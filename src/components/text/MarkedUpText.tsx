import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import { HtmlViewer } from './HtmlViewer';

const note = {
  marginVertical: 0,
  fontSize: fontPoints(13),
  lineHeight: fontPoints(20),
  color: colors.labelSecondary,
};

interface MarkedUpTextProps {
  value: string;
  onLink: (address: string) => void;
}

/** A card's text with links and paragraphs of its own. */
export function MarkedUpText({ value, onLink }: MarkedUpTextProps) {
  return <HtmlViewer value={`<p>${value}</p>`} stylesheet={{ p: note }} onLink={onLink} />;
}
