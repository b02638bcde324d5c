import type { With } from './fill';
import type { OlderMessageTexts } from './olderMessages';

/** The mailbox and the notifications. */
export interface MessageCenterTexts extends OlderMessageTexts {
  messages: string;
  /** News for all members, shown next to the messages. */
  planNews: string;
  notifications: string;
  folders: string;
  inbox: string;
  sent: string;
  drafts: string;
  archive: string;
  searchMessages: string;
  /** The texts around two numbers: "Messages: 10 of 12". */
  totalMessages1: string;
  totalFound: string;
  totalMessages2: string;
  totalMessages3: string;
  messageCenterUnread: string;
  unread: string;
  you: string;
  draft: string;
  noSubject: string;
  noMessages: string;
  noMessagesFound: string;
  showAll: string;
  loadOlder: string;
  writeMessage: string;
  options: string;
  markRead: string;
  markUnread: string;
  archiveIt: string;
  moveBack: string;
  reply: string;
  editDraft: string;
  discardDraft: string;
  discardQuestion: string;
  notChanged: string;
  message: string;
  claim: With<'number'>;
  save: string;
  saveFile: With<'file'>;
  conversationEnded: string;
  newMessage: string;
  topic: string;
  /** By the back end's names. A topic that is missing here is shown under that name. */
  topicNames: Readonly<Record<string, string>>;
  topicMissing: string;
  plan: string;
  planMissing: string;
  member: string;
  claimNumber: string;
  noClaim: string;
  messageError: string;
  searchClaims: string;
  select: string;
  writeWords: string;
  change: string;
  subject: string;
  subjectMissing: string;
  allMissing: string;
  text: string;
  textMissing: string;
  checkMessage: string;
  send: string;
  attachments: string;
  attachmentsHint: string;
  takePhoto: string;
  choosePhoto: string;
  chooseFile: string;
  notUploaded: string;
  /** Shown while sending waits for the files. */
  filesFirst: string;
  waitForFiles: string;
  saveDraft: string;
  messageSent: string;
  draftSaved: string;
  draftNotSaved: string;
  keptAsDraft: string;
  openDrafts: string;
  /** Shown if the session ended while a message was being written. */
  interruptedKept: string;
  /** For a message that was replaced by another one. */
  otherKept: string;
  /** Shown after the message was sent. */
  draftLeft: string;
  /** Shown before the message is sent. It may already have been sent from another window. */
  draftGone: string;
  notSent: string;
  sendingUnknown: string;
  perhapsSent: string;
  sentNorKept: string;
  waitsInItsPlan: string;
  onlyMember: string;
  onlyMemberMessage: string;
  notificationZeroStateLabelOne: string;
  notificationZeroStateLabelTwo: string;
  notificationZeroStateLabelThree: string;
  deleteNotification: With<'title'>;
  deviceInfo: string;
  device: string;
  operatingSystem: string;
  theApp: string;
  sampleTitle: string;
  sampleText: string;
  sampleLink: string;
  filter: string;
  filterKind: string;
  filterShow: string;
  filterNotices: string;
  filterFiles: string;
  filterFrom: string;
  filterTopic: string;
  filterYear: string;
}
