import { useSelector } from 'react-redux';
import { getPermissions, mayEdit } from '@/care/careTeam';
import { CompareProvider } from '@/care/compare/CompareProvider';
import { useChoosePhysician } from '@/care/physician/useChoosePhysician';
import { RightsMissing } from '@/care/provider/RightsMissing';
import { SavedNotices, useSavedNotices } from '@/care/provider/SavedNotices';
import { myCareTeam } from '@/care/state';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { fill } from '@/texts/fill';
import { CurrentSearch } from './CurrentSearch';
import { OlderSearch } from './OlderSearch';

interface AddPcpProps {
  /** The number on the contract of the relative whose physician is being chosen. Omitted for the member. */
  personNum?: string;
}

/** The list from which the member chooses a primary care physician. */
export default function AddPcp({ personNum }: AddPcpProps) {
  const texts = useTexts('careTeam');
  const isOlder = useModule().layout === 'frog';
  const mayChoose = useSelector((root: object) => mayEdit(root, 'managePcp') || mayEdit(root, 'pcp'));
  const isKnown = useSelector((root: object) => getPermissions(root) !== null);
  const { windows, ...choice } = useChoosePhysician(personNum);
  const { relative } = choice;
  const hasCompared = useSelector((root: object) => myCareTeam.read(root).compareProvider.length > 0);
  const saved = useSavedNotices();
  const Search = isOlder ? OlderSearch : CurrentSearch;
  return (
    <>
      <AppHeader title="careTeam" />
      <Screen
        bottomAnswers
        bottom={
          !isOlder && (hasCompared || saved.last) ? (
            <>
              <SavedNotices {...saved} />
              <CompareProvider isForPcp isAlone={!saved.last} />
            </>
          ) : undefined
        }
      >
        <AppText variant="title">
          {relative ? fill(texts.searchPcpFor, { person: relative }) : texts.searchPcp}
        </AppText>
        <AppText variant="lead">{texts.searchPcpText}</AppText>
        <RightsMissing />
        <PageState state={isKnown && !mayChoose ? 'refused' : 'shown'}>
          <Search choice={{ ...choice, personNum, onSaved: saved.tell }} />
        </PageState>
      </Screen>
      {windows}
    </>
  );
}
