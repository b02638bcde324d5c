import { useTexts } from '@/member/texts';

/** The member's word for one of the back end's, such as "Partially Paid". Unknown ones stay as they are. */
export function useNameOf() {
  const words = useTexts('filter');
  return (value: string) => words[value.toLowerCase()] || value;
}
