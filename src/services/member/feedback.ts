import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { AcceptedAttachment, AttachmentReference, AttachmentUpload } from './compose';

const { post } = operationsOf('member');

/** The circumstances in which the member wrote: contract, device, provider. */
type FeedbackDetails = Record<string, unknown>;

export interface FeedbackRequest {
  message: string;
  reasonCode: string;
  subject: string;
  feedbackloopRequestDetails: FeedbackDetails;
  uploadFileMetadata: AttachmentReference[];
  selectedOptions?: { option: string }[];
  segmentRegion?: string;
  segment?: string;
}

export interface FeedbackMessage {
  message: string;
  reasonCode: string;
  topic: string;
  subject: string;
  topicId: string;
  selectedOptions?: { option: string }[];
  segmentRegion?: string;
  segment?: string;
  feedbackloopRequestDetails?: FeedbackDetails;
  uploadFileMetadata?: AttachmentReference[];
}

export interface AcceptedPicture extends AcceptedAttachment {
  url?: string;
}

/** Feedback is filed as an incident first, and then reported to the message centre. */
export const feedbackOperations = {
  postFeedbackSmartIT: post<FeedbackRequest, Envelope<{ incidentNumber?: string; topicId?: string }>>(
    'messagecentersvc/createIncident?{tx}',
    'request',
  ),
  postFeedbackEwoc: post<FeedbackMessage, Envelope<{ caseId?: string }>>(
    'messagecentersvc/sendMessage?{tx}',
    'request',
  ),
  feedbackAddAttachment: post<AttachmentUpload, Envelope<AcceptedPicture>>(
    'messagecentersvc/saveAttachments?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
