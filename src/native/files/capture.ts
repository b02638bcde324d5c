import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** A picture of a view, as a data URL. */
export async function capture(view: RefObject<ViewInstance | null>): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'png', result: 'data-uri' });
}
