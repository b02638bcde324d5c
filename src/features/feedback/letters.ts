import type { FeedbackMessage, FeedbackRequest } from '@/services/member/feedback';

interface Incident {
  incidentNumber?: string;
  topicId?: string;
}

const joined = (subject: string, message: string) => [subject, message].filter(Boolean).join('; ');

/** The message about a provider's details, with everything needed to identify them. */
export const providerMessage =
  (request: FeedbackRequest, subject: string) =>
  ({ incidentNumber = '', topicId = '' }: Incident): FeedbackMessage => {
    const { feedbackloopRequestDetails: details } = request;
    const facts = [
      ['Incident Number', incidentNumber],
      ['NPI Number', details.NPI],
      ['phone', details.phone],
      ['Provider Name', details.providerName],
      ['Specialty', details.speciality],
      ['Category', details.category],
      ['Segment', details.segment],
      ['CV Number', details.cvNumber],
      ['Address', details.address],
    ];
    return {
      message: `${joined(subject, request.message)}${facts.map(([name, fact]) => `; ${name}: ${fact ?? ''}`).join('')}`,
      reasonCode: request.reasonCode,
      // The back end's topic for everything about doctors. It doesn't change anybody's doctor.
      topic: 'Change PCP',
      subject,
      topicId,
      selectedOptions: request.selectedOptions,
      segmentRegion: request.segmentRegion,
      segment: String(details.segment ?? ''),
    };
  };

/** The message about a problem with the app. */
export const problemMessage =
  (request: FeedbackRequest) =>
  ({ incidentNumber = '', topicId = '' }: Incident): FeedbackMessage => {
    // An incident's subject ends with a joint if the member has added nothing to it.
    const subject = request.subject.replace(/; $/, '');
    return {
      message: `${joined(subject, request.message)}; Incident Number: ${incidentNumber};`,
      reasonCode: request.reasonCode,
      topic: 'Feedback Support',
      subject,
      topicId,
      feedbackloopRequestDetails: { ...request.feedbackloopRequestDetails, incidentId: incidentNumber },
      uploadFileMetadata: request.uploadFileMetadata,
    };
  };
