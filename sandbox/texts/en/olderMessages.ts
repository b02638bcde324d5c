import type { OlderMessageTexts } from '../../../src/texts/olderMessages';

export const olderMessages: OlderMessageTexts = {
  headerTitle: 'Your messages',
  unreadMessages: 'unread',
  noMails: 'No messages here',
  noMessageDesc: 'What you and your plan write to each other stays in this place.',
  compose: 'Compose',
  toTop: 'Back to top',

  delete: 'Delete',
  deleteMsg: 'Delete this message?',
  deleteMsgDesc: 'You can’t get it back.',
  deleteIt: 'Delete it',
  no: 'No',
  deleteThread: 'Delete: [topic]',
  deleteMessage: 'The message was not deleted',
  tryAgain: 'Please try again in a moment.',
  ok: 'OK',

  filterSort: 'Sort and filter',
  selectAll: 'Choose what you want to see first.',
  dates: 'Newest first',
  topics: 'By topic',
  mail: 'Folder',

  somethingWrong: 'That didn’t work',
  somethingWrongMessage: 'Nothing is lost. Please try again in a moment.',
  sentTitle: 'Your message is sent',
  replySentTitle: 'Your reply is sent',
  sentMessage: 'The answer comes here.',

  selectTopic: 'Choose a topic',
  SelectTopicErrorDisc: 'Choose what your message is about.',
  MessageTopicErrorTitle: 'You can’t write a message right now',
  MessageTopicErrorDiscription:
    'We could not load what a message can be about. Please try again in a moment.',
  MessageTopicErrorButton: 'OK',
  attachment: 'Photos and documents',
  mediaType: 'Up to three, of up to 10 MB each.',
  attachFile: 'Attach a document',
  attachPhoto: 'Attach a photo',
  attachmentErrorTitle: 'The file is not attached',
  attachmentErrorDisc: 'It did not arrive. Please try again.',
  fileTypesError:
    'We can’t take a file of this type. Choose a photo, a PDF, or a text or spreadsheet document.',
  addedFiles: 'Attached files',
  overMB: 'MB (Size over 10MB)',
  apply: 'Attach to the message',

  confirmEmail: 'Confirm your email address',
  confirmEmailNote: 'Then we can tell you by email that an answer is here.',

  previous: 'Previous',
  next: 'Next',
};
