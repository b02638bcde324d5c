/*
 * Words the appeal against a claim decision: the claim's details, the reason, attachments, how the
 * answer is sent, and the outcome.
 */
import type { ClaimAppealTexts } from '../../../src/texts/claimAppeal';
import { law } from '../../../src/texts/law';

/**
 * The outcome texts promise different things. appealUnknown says that a repeat can't arrive twice,
 * appealNotSent that nothing went out, and addFilesAgain that the words were kept but not the
 * files, so each must match what really happened. appealSubmittedMsg takes its days from law and
 * stops after “Claim” and a space, ready for the claim to be named; if daysToAnswer were 30, it
 * would say within 30 days.
 */
export const claimAppeal: ClaimAppealTexts = {
  appealRulesMissing: 'We couldn’t load the way to appeal this claim.',
  appealDate: 'Date of your appeal',
  claimServiceDate: 'Date of service',
  claimPatient: 'Patient',
  conditionsDiagnosis: 'Diagnosis',
  appealReason: 'Why should we look at it again?',
  appealReasonHint: 'Tell us what happened, and what you think we have missed.',
  appealReasonMissing: 'Tell us why you disagree.',

  attachment: 'Photos and documents',
  attachmentDesc: 'Add up to three that support you: letters, bills, pictures.',
  takePhoto: 'Take a photo',
  attachPhoto: 'Choose a photo',
  attachFile: 'Choose a document',

  goPaperless: 'Where should our answer go?',
  paperlessNote:
    'We’ll mail you a letter, unless a box here is ticked. Press one, and your contact information opens, where you can turn it on or off. Your appeal stays here.',
  paperlessPhone: 'Send me a text message instead of a letter',
  paperlessEmail: 'Send me an email instead of a letter',

  sendAppeal: 'Send the appeal',
  appealSubmittedMsg: `We have your appeal, and will answer within ${law.daysToAnswer} days. Claim `,
  appealUnknown: 'We don’t know yet whether your appeal has reached us. Try again: it can’t arrive twice.',
  appealLastDay: 'Last day for an appeal',
  backToAppeal: 'Back to my appeal',
  appealNotSent: 'Your appeal was not sent',
  appealNotSentMessage: 'Everything you wrote and added is still here. Please try again in a moment.',
  addFilesAgain: 'Your words are still here. Please add your photos and documents again.',
  appealedBefore: 'We have an appeal for this claim already. You will find it among your appeals.',
};
