import { makeSlice } from '@/slices/makeSlice';

/** What the member wants without paper, or as text messages, once the address or number is theirs for certain. */
export const emailAndMobileVerification = makeSlice(
  'emailAndMobileVerification',
  { state: { checkBoxValue: false }, calls: {} },
  { changeCheckBoxValue: 'checkBoxValue' },
);
