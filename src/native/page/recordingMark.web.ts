import type { ViewProps } from 'react-native';

export const recordingMark = (recording: string): ViewProps & { dataSet: object } => ({
  dataSet: { recording },
});
