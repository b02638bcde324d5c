import type { With } from './fill';
import type { OlderMessageTexts } from './olderMessages';

/** The letter box, and the notifications beside it. */
export interface MessageCenterTexts extends OlderMessageTexts {
  messages: string;
  /** Told to all members, beside the messages. */
  planNews: string;
  notifications: string;
  folders: string;
  inbox: string;
  sent: string;
  drafts: string;
  archive: string;
  searchMessages: string;
  /** Around two numbers: "Messages: 10 of 12". */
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
  /** With its number in place of "[number]". */
  claim: With<'number'>;
  save: string;
  /** With its name in place of "[file]". */
  saveFile: With<'file'>;
  conversationEnded: string;
  newMessage: string;
  topic: string;
  /** By the names that the back end knows. One that is missing here is read as it comes. */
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
  /** While sending waits for them. */
  filesFirst: string;
  waitForFiles: string;
  saveDraft: string;
  messageSent: string;
  draftSaved: string;
  draftNotSaved: string;
  keptAsDraft: string;
  openDrafts: string;
  /** After the session ended while it was written. */
  interruptedKept: string;
  /** Of a letter that another one takes the place of. */
  otherKept: string;
  /** After it was sent. */
  draftLeft: string;
  /** Before it is sent: it may have been already, in another window. */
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
  /** With its title in place of "[title]". */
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
