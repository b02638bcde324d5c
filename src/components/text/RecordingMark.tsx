import { View, type ViewProps } from 'react-native';
import { recordingMark } from '@/native/page/recordingMark';

/** What a session recorder may capture of a view: all, its shape without text and pictures, or nothing. */
const MARKS = { shown: 'fs-unmask', masked: 'fs-mask', leftOut: 'fs-exclude' };

/**
 * Says what a session recorder may capture of a view. The app itself records nothing: these labels are for
 * plans that add such a service. The whole app is masked, since most of it is a member's own data. Only what
 * is the same for everybody is `shown`.
 */
export const RecordingMark = ({ as, ...view }: ViewProps & { as: keyof typeof MARKS }) => (
  <View {...recordingMark(MARKS[as])} {...view} />
);
