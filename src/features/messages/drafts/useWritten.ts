import { shallowEqual, useSelector } from 'react-redux';
import { getWritten } from './written';

/** The message that the member is writing. */
export const useWritten = () => useSelector(getWritten, shallowEqual);
