import { useSelector } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

const TOOK_TOO_LONG = 504;

/** Explains why the team is missing if the plan's own systems were too slow. */
export function NotLoaded() {
  const texts = useTexts('myCareErrors');
  const status = useSelector((root: object) => myCareTeam.read(root).careTeamError?.response?.status);
  if (Number(status) !== TOOK_TOO_LONG) return null;
  return (
    <MessageBanner level="warning">
      <AppText variant="small">
        {texts.mycareError1}
        <AppText variant="smallBold">{` ${texts.mycareError2}`}</AppText>
        {` ${texts.mycareError3}`}
        <AppText variant="smallBold">{` ${texts.mycareError4}`}</AppText>
        {` ${texts.mycareError5}`}
      </AppText>
    </MessageBanner>
  );
}
