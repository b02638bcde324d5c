import { contactOperations } from '../../../src/services/member/contactData';
import { accountFor, contactsFor } from '../../account/books';
import { answer } from '../../answering';

const PHONES = [
  ['mobile', 'MOB'],
  ['home', 'HOM'],
] as const;

answer(contactOperations, {
  getEmailRequest: call => {
    const { value = '', verified = false } =
      accountFor(call).contacts.find(({ type }) => type === 'email') ?? {};
    return { data: { email: value, isEmailVerified: verified } };
  },
  getPhoneInfo: call => {
    const contacts = contactsFor(call);
    return {
      data: PHONES.flatMap(([kind, telephoneTypeCode]) => {
        const { value: fullNumber } = contacts.find(({ type }) => type === kind) ?? {};
        return fullNumber ? [{ telephoneTypeCode, fullNumber }] : [];
      }),
    };
  },
});
