import type { ViewProps } from 'react-native';

/** Where a build's session recorder, if it has one, finds a view's label. */
export const recordingMark = (mark: string): ViewProps => ({ nativeID: mark });
