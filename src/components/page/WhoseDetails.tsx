import { useSelector } from 'react-redux';
import { getHelpedName } from '@/member/memberInfo';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { AppText } from '../text/AppText';

/** Says to those who act for somebody whose details stand on the page. Members read their own, and nothing of this. */
export function WhoseDetails() {
  const { detailsOf } = useTexts('myAccount');
  const name = useSelector(getHelpedName);
  return name ? <AppText>{fill(detailsOf, { name })}</AppText> : null;
}
