import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import type { AccountCategory } from '@/services/member/account';
import { textsOf } from './textsOf';
import { useOpenCategory } from './useOpenCategory';

/** A list of categories that open their pages. */
export function CategoryRows({ categories }: { categories: readonly AccountCategory[] }) {
  const texts = useTexts('myAccount');
  const open = useOpenCategory();
  const isLooking = useSelector(mayOnlyLook);
  return (
    <RowCard>
      {categories.map(category => {
        const { label, note } = textsOf(texts, category.key);
        const title = label || category.label || '';
        return (
          <LinkRow
            key={category.key}
            title={title}
            // The notes say what can be changed there, so they are left out for people who may only look.
            note={isLooking ? undefined : note || category.subDescription}
            bold
            onPress={() => open(category, title)}
          />
        );
      })}
    </RowCard>
  );
}
