/*
 * Shows a row for each person in the relationships of the account's config, and a press hands that
 * whole person to the dependent's page.
 */
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { fullName } from '@/format/people';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';

/** The other people on the plan, each with a page of their own. */
export function Family() {
  const texts = useTexts('myAccount');
  const { navigate } = useModule<typeof layouts.frog>();
  const people = useSelector((root: object) => myAccount.read(root).accountConfigSuccess?.data.relationships);
  // A config that hasn't arrived and an empty list are treated alike: one general row opens the
  // detail page for dependents, so the section is never blank.
  if (!people?.length)
    return (
      <RowCard>
        <LinkRow
          title={texts.dependentsLabel}
          note={texts.dependentsDesc}
          onPress={() => navigate('myAccountDetailPages', { data: { key: 'dependents' } })}
        />
      </RowCard>
    );
  return (
    <RowCard>
      {people.map(person => (
        <LinkRow
          key={person.personNo}
          title={fullName(person)}
          onPress={() => navigate('MyAccountDependent', { person })}
        />
      ))}
    </RowCard>
  );
}
