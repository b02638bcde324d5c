import type { PickedFile } from '@/components/files/useFilePicker';
import type { AppealAttachment, AppealCase } from '@/services/member/appeals';
import type { ClaimDetails } from '@/services/member/claims';

/** The most that an appeal may have. */
export const MOST_FILES = 3;

/** A photo or document in the plan's format. Photos are numbered by how many files came before them. */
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
