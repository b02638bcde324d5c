import { useSelector } from 'react-redux';
import { mayEdit } from '@/care/careTeam';
import { getHmoOrPpo, getSearchedRelative } from '@/care/selectors';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { LinkLine } from './LinkLine';

/** Who looks for a primary care doctor may want to change theirs, which is done in the care team. */
export function ChangeDoctorLine() {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  // Outside of an HMO only the member has one.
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
