/** What a thread is about: some categories end with a code. */
export const topicOf = (category = '') => category.split('XXX')[0]?.trim() ?? '';
