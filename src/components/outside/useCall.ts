import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { useTexts } from '@/member/texts';
import { showAlert } from '../feedback/showAlert';
import { isPhone, linker } from './linker';

/**
 * `call(number)`, however it is written. Where nothing dials, the member reads the number and is advised to take a
 * phone; `close` ends that.
 */
export function useCall(close?: string) {
  const { callFromPhone, cancel } = useTexts('login');
  return (number: string) => {
    const advice = {
      title: formatPhoneNumber(number) ?? number,
      message: callFromPhone,
      buttons: [{ title: close ?? cancel }],
      dismissable: false,
    };
    if (isPhone) void linker.callPhoneNumber(`tel:${number.replace(/-/g, '')}`, advice);
    else showAlert(advice);
  };
}
