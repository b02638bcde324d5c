import { Linking, StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';
import type { FileContent } from '@/native/files/files';
import { colors } from '@/themes/colors';
import { useShownPdf } from './useShownPdf';

export interface PdfFrameProps {
  content: FileContent;
  /** What a screen reader calls the document. */
  title: string;
  /** For a document to look at, not to read: browsers show its first page only. */
  isPicture?: boolean;
  /** Called when the document has loaded and when its page changes. */
  onPage: (page: number, pages: number) => void;
  onFail: () => void;
}

/** The pages of a PDF. The actions for it are on the `PdfViewPage` around it. */
export function PdfFrame({ content, title, onPage, onFail }: PdfFrameProps) {
  const uri = useShownPdf(content, onFail);
  return (
    <View accessibilityLabel={title} style={styles.pdf}>
      {uri ? (
        <Pdf
          source={{ uri }}
          // The default would show "0.00%" for a moment.
          renderActivityIndicator={() => <View />}
          onLoadComplete={pages => onPage(1, pages)}
          onPageChanged={onPage}
          onPressLink={address => {
            if (/^https?:/i.test(address)) Linking.openURL(address).catch(() => {});
          }}
          onError={onFail}
          style={styles.pdf}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ pdf: { flex: 1, backgroundColor: colors.neutral200 } });
