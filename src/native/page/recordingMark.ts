import type { ViewProps } from 'react-native';

/** Where a build's recorder, if it has one, finds the mark of a view. */
export const recordingMark = (mark: string): ViewProps => ({ nativeID: mark });
