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

/** Nothing but a page, a number or an address for mail: whoever writes the text may not run anything. */
export function openLink(address: string) {
  if (/^(https?|tel|mailto):/i.test(address)) Linking.openURL(address).catch(() => undefined);
}

interface HtmlViewerProps {
  value?: string | null;
  /** Styles by tag, laid over the app's own. */
  stylesheet?: MixedStyleRecord;
  /** Which markup counts: all of it, bold words only, or none. */
  markup?: keyof typeof onlyTags;
  /** Fills places such as "[firstName]". */
  places?: Record<string, string>;
  onLink?: (address: string) => void;
}

/** The words alone: until the markup can be drawn, and where its code did not come. */
const PlainText = ({ html }: { html: string }) => <AppText>{paragraphsOf(html).join('\n')}</AppText>;

// Few pages need it, and it is larger than any of them.
const HtmlText = later(() => import('./HtmlText'), PlainText);

/** Text with markup, as the back end's content has it. Scripts, forms and odd links in it are dead. */
export function HtmlViewer(props: HtmlViewerProps) {
  const { value, stylesheet, markup = 'all', places = {}, onLink = openLink } = props;
  const html = (value || 'Missing HTML content')
    .replace(onlyTags[markup], '')
    .replace(/\[(\w+)\]/g, (place, name: string) =>
      escaped((Object.hasOwn(places, name) ? places[name] : undefined) ?? place),
    );
  return <HtmlText html={html} stylesheet={stylesheet} onLink={onLink} />;
}
