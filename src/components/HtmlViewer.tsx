import { type MixedStyleRecord, RenderHTML } from '@native-html/render';
import { useState } from 'react';
import { Linking, View } from 'react-native';
import { colors } from '@/themes/colors';
import { fonts } from '@/themes/fonts';
import { fontPoints } from '@/themes/fontUnit';

const { base, bolder, italic, title } = fonts.type;

/** Nothing that runs, asks for input or brings a page of its own. */
const ignoredTags =
  'script style link meta iframe object embed form input button select textarea video audio';

const baseStyle = {
  fontFamily: base,
  fontSize: fontPoints(16),
  lineHeight: fontPoints(24),
  color: colors.labelPrimary,
};
const bold = { fontFamily: bolder, fontWeight: 'normal' } as const;
const heading = { fontFamily: title, fontWeight: 'normal', marginTop: 10, marginBottom: 5 } as const;
const tagStyles: MixedStyleRecord = {
  p: { marginTop: 0, marginBottom: 8 },
  ul: { marginTop: 0, marginBottom: 8 },
  ol: { marginTop: 0, marginBottom: 8 },
  a: { color: colors.hyperlinkPrimary, textDecorationColor: colors.hyperlinkPrimary },
  b: bold,
  strong: bold,
  th: bold,
  i: { fontFamily: italic, fontStyle: 'normal' },
  em: { fontFamily: italic, fontStyle: 'normal' },
  h1: { ...heading, fontSize: fontPoints(24) },
  h2: { ...heading, fontSize: fontPoints(18) },
  h3: { ...heading, fontSize: fontPoints(16) },
};

const onlyTags = {
  all: /(?!)/,
  bold: /<(?!\/?(b|strong|br|p)\b)[^>]*>/gi,
  none: /<(?!\/?(br|p)\b)[^>]*>/gi,
};

const escaped = (value: string) => value.replace(/&/g, '&amp;').replace(/</g, '&lt;');

function openLink(address: string) {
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

/** Text with markup, as the back end's content has it. Scripts, forms and odd links in it are dead. */
export function HtmlViewer(props: HtmlViewerProps) {
  const { value, stylesheet, markup = 'all', places = {}, onLink = openLink } = props;
  const [width, setWidth] = useState(0);
  const filled = (value || 'Missing HTML content')
    .replace(onlyTags[markup], '')
    .replace(/\[(\w+)\]/g, (place, name: string) => escaped(places[name] ?? place));

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <RenderHTML
        source={{ html: filled }}
        contentWidth={width}
        baseStyle={baseStyle}
        tagsStyles={{ ...tagStyles, ...stylesheet }}
        systemFonts={[base, bolder, italic, title]}
        ignoredDomTags={ignoredTags.split(' ')}
        renderersProps={{ a: { onPress: (_event, address) => onLink(address) } }}
      />
    </View>
  );
}
