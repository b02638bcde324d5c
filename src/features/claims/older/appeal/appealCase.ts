import type { PickedFile } from '@/components/files/useFilePicker';
import type { AppealAttachment, AppealCase } from '@/services/member/appeals';
import type { ClaimDetails } from '@/services/member/claims';

/** No appeal takes more. */
export const MOST_FILES = 3;

/** A photo or document as the plan receives it. Its name tells how many came before it. */
export function attachmentOf({ fileName, content, isPhoto }: PickedFile, before: number): AppealAttachment {
  const shared = { docCategory: 'Member Appeal', encodedContent: content };
  if (isPhoto) return { docName: `Attached-file ${before}`, docType: 'png', ...shared };
  const ending = /\.(\w+)$/.exec(fileName)?.[1] ?? '';
  return { docName: `File${before}`, docType: ending.toLowerCase(), docUrl: '', ...shared };
}

interface Appeal {
  claim: ClaimDetails['claimDetails'];
  contractNumber?: string;
  comments: string;
  attachments: readonly AppealAttachment[];
}

export const appealCase = ({ claim, contractNumber = '', comments, attachments }: Appeal): AppealCase => ({
  memberDetails: {
    firstName: claim.memberFname ?? '',
    lastName: claim.memberLname ?? '',
    productName: 'DORIZ544',
    contractNumber,
  },
  type: 'Appeal',
  claimNumber: claim.claimNb,
  generalComments: comments,
  serviceStartDate: claim.svcFromDt ?? '',
  attachmentDetails: [...attachments],
});
