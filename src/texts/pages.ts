import type { With } from './fill';
/** Web pages and documents inside the app, and the files that it saves. */
export interface PagesTexts {
  openInBrowser: string;
  noAddressTitle: string;
  noAddressMessage: string;
  updateApp: string;
  signOut: string;
  save: string;
  share: string;
  pageOf: With<'page' | 'pages'>;
  noDocumentTitle: string;
  noDocumentMessage: string;
  unreadableMessage: string;
  downloadPermission: string;
  downloadPermissionMsg: string;
  askMeLater: string;
  downloadError: string;
  downloadErrorMsg: string;
  savedTitle: string;
  savedMessage: string;
}
