import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { useTexts } from '@/member/texts';
import { showAlert } from '../feedback/showAlert';
import { isPhone, linker } from './linker';

/**
 * `call(number)` accepts any format. Devices that can't call show the number and advise using a phone;
 * `close` is the title of the button that closes this.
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
