/*
 * Wraps a text in one paragraph and passes it to `HtmlViewer` with a style for that paragraph.
 */
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import { HtmlViewer } from './HtmlViewer';

/**
 * Replaces the whole `p` style of `HtmlText`, so its bottom margin of 8 is gone in both variants.
 */
const VARIANTS = {
  note: {
    marginVertical: 0,
    fontSize: fontPoints(13),
    lineHeight: fontPoints(20),
    color: colors.labelSecondary,
  },
  body: { marginVertical: 0 },
};

interface MarkedUpTextProps {
  value: string;
  variant?: keyof typeof VARIANTS;
  onLink: (address: string) => void;
}

/** A card's text, which may contain links and paragraphs. */
export function MarkedUpText({ value, variant = 'note', onLink }: MarkedUpTextProps) {
  return <HtmlViewer value={`<p>${value}</p>`} stylesheet={{ p: VARIANTS[variant] }} onLink={onLink} />;
}
