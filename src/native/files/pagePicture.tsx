import { createRef, type PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { inTime } from '../inTime';
import { capture } from './capture';

const page = createRef<ViewInstance>();
const PATIENCE = 5000;

/** The part of the app that a picture of the page shows: no menu and no dialogs. */
export const PicturedPage = ({ children }: PropsWithChildren) => (
  <View ref={page} collapsable={false} style={styles.page}>
    {children}
  </View>
);

/** The current page as a data URL, so that no file is left behind; "" if that fails. */
export async function takePagePicture(): Promise<string> {
  try {
    return await inTime(capture(page), new Error('No picture came'), PATIENCE);
  } catch {
    return '';
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
