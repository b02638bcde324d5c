/*
 * Decides whether a receipt can go to a phone number or address, using separate patterns for the
 * older forms. Without a source, the rules of the newer forms apply.
 */
import { isOlder, type OrderSource } from './order';
import { isValidEmail, isValidPhone } from './paymentForm';

/** The older platform sends nothing to other numbers and addresses. */
const OLDER_PHONE = /^\(?[2-9][0-8]\d\)\s?[-|.]?[2-9]\d\d[-|.]?\d{4}$/;
const OLDER_EMAIL = /^[\w@\\'-]+(\.[\w@\\'-]+)*@[a-z\d-]+(\.[a-z\d-]+)*\.[a-z]{2,4}$/i;

export const isReceiptPhone = (phone: string, source?: OrderSource) =>
  isOlder(source) ? OLDER_PHONE.test(phone) : isValidPhone(phone);

export const isReceiptEmail = (email: string, source?: OrderSource) =>
  isOlder(source) ? OLDER_EMAIL.test(email) : isValidEmail(email);
