/*
 * Loads the dependents and shows them in up to two panels, those with an account before those
 * without. Loading, failure and an empty plan are handled once for both lists by the page state.
 * The right to invite is read here and handed down to each card.
 */
import { useSelector } from 'react-redux';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { getPermissions } from '@/member/account/permissions';
import { canEdit } from '@/member/plan/canEdit';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { Dependent } from '@/services/member/account';
import { DependentCard } from './DependentCard';

/** The other people on the plan, and whether they have accounts of their own. */
export default function Dependents() {
  const texts = useTexts('myAccount');
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getDependentsInfo, {});
  const mayInvite = useSelector((root: object) => canEdit(getPermissions(root)?.dependent, 'sendInvitation'));
  // Either list may be missing from the answer. The page state looks at the answer itself, as
  // these defaults would make a missing answer look like a plan without dependents.
  const { created = [], notCreated = [] } = answer?.data ?? {};
  // Leaves out the panel of an empty group. Cards are keyed by person, because each invitation
  // keeps its own state.
  const group = (title: string, people: readonly Dependent[]) =>
    people.length ? (
      <CollapsiblePanel title={title} startsOpen>
        {people.map(person => (
          <DependentCard key={person.relPartyId} person={person} mayInvite={mayInvite} />
        ))}
      </CollapsiblePanel>
    ) : null;
  return (
    <Screen>
      <AppText variant="title">{texts.dependent}</AppText>
      <AppText>{texts.dependentSubHeader}</AppText>
      <PageState
        state={listState(state, answer?.data && [...created, ...notCreated])}
        onRetry={retry}
        title={texts.noDependentsTitle}
        message={texts.noDependents}
      >
        {group(texts.accountCreated, created)}
        {group(texts.accountNotCreated, notCreated)}
      </PageState>
    </Screen>
  );
}
