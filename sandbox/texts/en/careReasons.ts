/*
 * Turns the reasons why a care request failed into sentences for the member, keyed by reason. Many
 * also say what to do next: choose another date or provider, try again or call.
 */
import type { CareReasonTexts } from '../../../src/texts/careReasons';

/**
 * The limit of 2 stands as plain text in contactError and inviteMemberMsg, so it has to follow any
 * change to the real limit. eABServices and descEAB hold the same sentence and are best changed
 * together.
 */
export const careReasons: CareReasonTexts = {
  contactError: 'You can have up to 2 emergency contacts. Remove one to add another.',
  inviteMemberMsg: 'Up to 2 people can make changes for you. Give this person access to view only.',
  invalidReq: 'Something in this request is not right. Please check it and try again.',
  memberReqError: 'Your plan doesn’t cover the time that you chose. Please choose another date.',
  recordNotFound: 'We couldn’t find this provider. Please choose another one, or call us.',
  eABServices: 'We couldn’t send this request. Please call the number on your member ID card.',
  descEAB: 'We couldn’t send this request. Please call the number on your member ID card.',
  invalidReqError: 'This start date isn’t possible. Please choose another one.',
  unableReqError: 'You had no coverage on the date that you chose. Please choose another one.',
  providerSame: 'This is your primary care doctor already.',
  providerNotValid: 'This doctor can’t be your primary care doctor. Please choose another one.',
  serviceError: 'We couldn’t load this information. Please try again later.',
  oppsError: 'We couldn’t complete your request. Please try again later.',
};
