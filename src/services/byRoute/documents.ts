import { documentOperations } from '../member/documents';
import { olderDocumentOperations } from '../older/documents';
import { byRoute } from '../platform';

export const getDocumentFormsList = byRoute({
  digital: documentOperations.getDocumentFormsList,
  U65: documentOperations.getDocumentFormsList,
  legacy: olderDocumentOperations.documentsAndFormsList,
});
