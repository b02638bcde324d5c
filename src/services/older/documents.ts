import type { DocumentEntry, DocumentListRequest } from '../member/documents';
import type { Page } from '../member/page';
import { type Operation, operationsOf } from '../operation';

const { post } = operationsOf('older');

export const olderDocumentOperations = {
  documentsAndFormsList: post<DocumentListRequest, Page<DocumentEntry> & { totalCount: number }>(
    '/documents/list',
    'request',
  ),
} satisfies Record<string, Operation>;
