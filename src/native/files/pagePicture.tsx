import { createRef, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { inTime } from '../inTime';
import { capture } from './capture';

const page = createRef<View>();
const PATIENCE = 5000;

/** What a picture of the page shows. The menu and all windows stay out of it. */
export const PicturedPage = ({ children }: PropsWithChildren) => (
  <View ref={page} collapsable={false} style={styles.page}>
    {children}
  </View>
);

/** The page as it looks now: an address that holds the picture itself, so that no file stays behind. Empty without one. */
export async function takePagePicture(): Promise<string> {
  try {
    return await inTime(capture(page), new Error('No picture came'), PATIENCE);
  } catch {
    return '';
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
