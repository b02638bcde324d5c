import {
  defaultHTMLElementModels,
  isDomElement,
  type MixedStyleRecord,
  RenderHTML,
} from '@native-html/render';
import { useState } from 'react';
import { type Role, View } from 'react-native';
import { isOfPlan } from '@/services/isOfPlan';
import { colors } from '@/themes/colors';
import { fonts } from '@/themes/fonts';
import { fontPoints } from '@/themes/fontUnit';
import { useHasShortLines } from './useHasShortLines';

const { base, bolder, italic, title } = fonts.type;

/** Everything that runs code, asks for input or loads another page. */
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
  // Phones have no tables, so each row is drawn separately.
  tr: { flexDirection: 'row' },
  td: { flex: 1, paddingRight: 10 },
  th: { ...bold, flex: 1, paddingRight: 10 },
  i: { fontFamily: italic, fontStyle: 'normal' },
  em: { fontFamily: italic, fontStyle: 'normal' },
  h1: { ...heading, fontSize: fontPoints(24) },
  h2: { ...heading, fontSize: fontPoints(18) },
  h3: { ...heading, fontSize: fontPoints(16) },
};

const whole = { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' } as const;
/** If columns would only fit parts of words, the cells are put below each other. */
const tablesInShortLines: MixedStyleRecord = {
  tr: { flexDirection: 'column', marginBottom: 8 },
  th: { ...bold, ...whole },
  td: whole,
};

const { h1, h2, h3, table, tr, th, td } = defaultHTMLElementModels;
const level = (of: number) => ({ reactNativeProps: { native: { accessible: true, 'aria-level': of } } });
/** For screen readers, all headings are below the page's own title. */
const headings = { h1: h1.extend(level(2)), h2: h2.extend(level(2)), h3: h3.extend(level(3)) };
const part = (role: Role) => ({ reactNativeProps: { native: { role } } });
/** Cells are read together with their column's heading. */
const tables = {
  table: table.extend(part('table')),
  tr: tr.extend(part('row')),
  th: th.extend(part('columnheader')),
  td: td.extend(part('cell')),
};
const models = { ...headings, ...tables };

interface HtmlTextProps {
  html: string;
  stylesheet?: MixedStyleRecord;
  onLink: (address: string) => void;
}

/** Draws the markup of an `HtmlViewer`. */
export default function HtmlText({ html, stylesheet, onLink }: HtmlTextProps) {
  const [width, setWidth] = useState(0);
  const hasShortLines = useHasShortLines();
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <RenderHTML
        source={{ html }}
        contentWidth={width}
        baseStyle={baseStyle}
        tagsStyles={{ ...tagStyles, ...(hasShortLines ? tablesInShortLines : null), ...stylesheet }}
        customHTMLElementModels={models}
        systemFonts={[base, bolder, italic, title]}
        ignoredDomTags={ignoredTags.split(' ')}
        // A picture's server learns who looks at it, and when, so only the plan's own are loaded.
        ignoreDomNode={node => isDomElement(node) && node.name === 'img' && !isOfPlan(node.attribs.src)}
        renderersProps={{ a: { onPress: (_event, address) => onLink(address) } }}
      />
    </View>
  );
}
