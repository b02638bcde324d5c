import { useSelector } from 'react-redux';
import { mayEdit } from '@/care/careTeam';
import { getHmoOrPpo, getSearchedRelative } from '@/care/selectors';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { LinkLine } from './LinkLine';

/** A link to the care team, because members who search for a primary care doctor may want to change theirs. */
export function ChangeDoctorLine() {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  // Outside HMOs, only the member has a primary care doctor.
  const mayChange = useSelector(
    (root: object) =>
      mayEdit(root, 'managePcp') && (getHmoOrPpo(root) === 'HMO' || !getSearchedRelative(root)),
  );
  return mayChange ? (
    <LinkLine link={texts.updatePCPInPCURLText} onPress={() => navigate('myCareTeam')}>
      <AppText variant="bodyBold">{texts.updatePCPInPCText1}</AppText>
      {` ${texts.updatePCPInPCText2} `}
      <AppText variant="bodyBold">{texts.updatePCPInPCText3}</AppText>
    </LinkLine>
  ) : null;
}
