import { useTexts } from '@/member/texts';
import { handleCall } from './handleCall';

/** `call(number)`, however it is written. A tablet advises the member to take a phone, and closes that with `close`. */
export function useCall(close?: string) {
  const { callFromPhone, cancel } = useTexts('login');
  return (number: string) => handleCall(number, { message: callFromPhone, close: close ?? cancel });
}
