import { Linking, StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';
import type { FileContent } from '@/native/files';
import { colors } from '@/themes/colors';

export interface PdfFrameProps {
  content: FileContent;
  /** What a screen reader calls the document. */
  title: string;
  /** Looked at, not read: browsers show the page alone, without their reader around it. */
  isPicture?: boolean;
  /** Told when the document has loaded, and whenever its pages turn. Browsers count the pages themselves. */
  onPage: (page: number, pages: number) => void;
  onFail: () => void;
}

const uriOf = (content: FileContent) => {
  if ('address' in content) return content.address;
  return 'base64' in content ? `data:application/pdf;base64,${content.base64}` : undefined;
};

export function PdfFrame({ content, title, onPage, onFail }: PdfFrameProps) {
  return (
    <View accessibilityLabel={title} style={styles.pdf}>
      <Pdf
        source={{ uri: uriOf(content), cache: true }}
        trustAllCerts={false}
        onLoadComplete={pages => onPage(1, pages)}
        onPageChanged={onPage}
        onPressLink={address => {
          if (/^https?:/i.test(address)) Linking.openURL(address).catch(() => {});
        }}
        onError={onFail}
        style={styles.pdf}
      />
    </View>
  );
}

const styles = StyleSheet.create({ pdf: { flex: 1, backgroundColor: colors.neutral200 } });
