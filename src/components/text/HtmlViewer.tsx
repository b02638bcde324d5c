import type { MixedStyleRecord } from '@native-html/render';
import { Linking } from 'react-native';
import { AppText } from './AppText';
import { later } from './later';
import { paragraphsOf } from './markup';

const onlyTags = {
  all: /(?!)/,
  bold: /<(?!\/?(b|strong|br|p)\b)[^>]*>/gi,
  none: /<(?!\/?(br|p)\b)[^>]*>/gi,
};

const escaped = (value: string) => value.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** Opens only web pages, phone numbers and email addresses, so that a text's author can't run anything. */
export function openLink(address: string) {
  if (/^(https?|tel|mailto):/i.test(address)) Linking.openURL(address).catch(() => undefined);
}

interface HtmlViewerProps {
  value?: string | null;
  /** Styles by tag, which override the app's own. */
  stylesheet?: MixedStyleRecord;
  /** Which markup is used: all of it, only bold words, or none. */
  markup?: keyof typeof onlyTags;
  /** Values for placeholders such as "[firstName]". */
  places?: Record<string, string>;
  onLink?: (address: string) => void;
}

/** The plain text, until the code for markup has loaded, or if it fails to. */
const PlainText = ({ html }: { html: string }) => <AppText>{paragraphsOf(html).join('\n')}</AppText>;

// Few pages need it, and it is larger than any of them.
const HtmlText = later(() => import('./HtmlText'), PlainText);

/** Text with markup from the back end. Scripts, forms and unusual links don't work in it. */
export function HtmlViewer(props: HtmlViewerProps) {
  const { value, stylesheet, markup = 'all', places = {}, onLink = openLink } = props;
  const html = (value || 'Missing HTML content')
    .replace(onlyTags[markup], '')
    .replace(/\[(\w+)\]/g, (place, name: string) =>
      escaped((Object.hasOwn(places, name) ? places[name] : undefined) ?? place),
    );
  return <HtmlText html={html} stylesheet={stylesheet} onLink={onLink} />;
}
