import { View, type ViewProps } from 'react-native';
import { recordingMark } from '@/native/page/recordingMark';

/** What a recording may have of a view: all of it, its shape without words and pictures, or nothing. */
const MARKS = { shown: 'fs-unmask', masked: 'fs-mask', leftOut: 'fs-exclude' };

/**
 * A view that says what a recording of the session may show of it. The app records none: the marks are there for a plan
 * that adds a service for it. The whole app is masked, since most of it is a member's own data: only what reads the same
 * for everybody is `shown`.
 */
export const RecordingMark = ({ as, ...view }: ViewProps & { as: keyof typeof MARKS }) => (
  <View {...recordingMark(MARKS[as])} {...view} />
);
