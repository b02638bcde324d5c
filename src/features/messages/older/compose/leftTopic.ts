import { readItem, removeItems } from '@/native/storage/userDefaults';

const TOPIC = 'topicKey';

/** Earlier versions of the app left the topic of an unfinished message on the device; nothing there reads as ''. */
export const readLeftTopic = () => readItem(TOPIC).catch(() => '');

/** Takes it off the device, with the text and the subject that they left beside it. */
export const forgetLeftMessage = () => removeItems(['messageKey', 'subjectKey', TOPIC]).catch(() => {});
