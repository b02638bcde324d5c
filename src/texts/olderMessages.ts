import type { With } from './fill';
/** The older message centre. */
export interface OlderMessageTexts {
  headerTitle: string;
  /** Follows the number of unread messages. */
  unreadMessages: string;
  noMails: string;
  noMessageDesc: string;
  compose: string;
  toTop: string;

  delete: string;
  deleteMsg: string;
  deleteMsgDesc: string;
  deleteIt: string;
  no: string;
  deleteThread: With<'topic'>;
  deleteMessage: string;
  tryAgain: string;
  ok: string;

  filterSort: string;
  selectAll: string;
  dates: string;
  topics: string;
  mail: string;

  somethingWrong: string;
  somethingWrongMessage: string;
  sentTitle: string;
  replySentTitle: string;
  sentMessage: string;

  selectTopic: string;
  SelectTopicErrorDisc: string;
  MessageTopicErrorTitle: string;
  MessageTopicErrorDiscription: string;
  MessageTopicErrorButton: string;
  attachment: string;
  mediaType: string;
  attachFile: string;
  attachPhoto: string;
  attachmentErrorTitle: string;
  attachmentErrorDisc: string;
  fileTypesError: string;
  addedFiles: string;
  overMB: string;
  apply: string;

  confirmEmail: string;
  confirmEmailNote: string;

  previous: string;
  next: string;
}
