import { makeSlice } from '@/slices/makeSlice';

/** The member's choice of paperless letters or text messages, which applies once the contact is confirmed. */
export const emailAndMobileVerification = makeSlice(
  'emailAndMobileVerification',
  { state: { checkBoxValue: false }, calls: {} },
  { changeCheckBoxValue: 'checkBoxValue' },
);
