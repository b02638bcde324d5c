import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { isPellar } from '@/themes/brand';

/** The suffix of texts that are only for one group: the second brand, Medicare, or all others. */
export const getVariant = (root: object) => (isPellar ? 'P' : getOrvStatus(root) ? 'M' : 'D');

/** The texts of a section. Those for the member's group take precedence. */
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
