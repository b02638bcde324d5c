import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { isPellar } from '@/themes/brand';

/** Whose words a text may have beside those for everybody: the second brand, Medicare, or all others. */
export const getVariant = (root: object) => (isPellar ? 'P' : getOrvStatus(root) ? 'M' : 'D');

/** The texts of a section, each in the words for this kind of member where it has some. */
export function useCareTexts<
  Section extends 'careLaunchContent' | 'templatePageContent' = 'careLaunchContent',
>(section: Section = 'careLaunchContent' as Section) {
  const texts = useTexts(section);
  const variant = useSelector(getVariant);
  return useMemo(
    () =>
      new Proxy(texts, {
        get: (all, key) => Reflect.get(all, `${String(key)}${variant}`) || Reflect.get(all, key),
      }),
    [texts, variant],
  );
}
