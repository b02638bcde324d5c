import { readItem, removeItems } from '@/native/storage/userDefaults';

const TOPIC = 'topicKey';

/**
 * Reads the topic of an unfinished message that earlier versions of the app stored on the device. An empty text means
 * that there is none.
 */
export const readLeftTopic = () => readItem(TOPIC).catch(() => '');

/** Removes that topic from the device, together with the text and subject. */
export const forgetLeftMessage = () => removeItems(['messageKey', 'subjectKey', TOPIC]).catch(() => {});
