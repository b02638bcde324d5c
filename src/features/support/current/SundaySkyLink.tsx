import { useSelector } from 'react-redux';
import { SundaySkyCommonLink } from '@/components/video/SundaySkyCommonLink';
import { areFilmsHidden } from '@/features/onboarding/selectors';
import { getEgwpStatus, getMedicareStatus } from '@/member/plan/memberFlags';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { supportModule } from '../state';

const { getSundaySkySupportContent, getUbypPZNContentReq } = supportModule.calls;

const CHOSEN = { doctype: 'jsonObjectPzn', contentPath: 'commercial/sundaysky' };

/** A link to a video, either for members who are new to their plan or for everybody. */
export function SundaySkyLink({ forEverybody = false }) {
  const isMedicare = useSelector(getMedicareStatus);
  const isEgwp = useSelector(getEgwpStatus);
  const areHidden = useSelector(areFilmsHidden);
  const { answer: films } = useAnswer(supportModule, getSundaySkySupportContent, {
    doctype: 'carousalcard',
    locale: 'en',
    contentPath: `${isMedicare && !isEgwp ? 'medicare' : 'commercial'}/support/sundaysky`,
  });
  const { answer: chosen } = useAnswer(
    supportModule,
    getUbypPZNContentReq,
    forEverybody ? undefined : CHOSEN,
  );
  const [film] = films ?? [];
  const isNew = chosen?.data?.find(({ id = '' }) => id.toLowerCase().includes('1onboarding'))?.visible;
  if (!film?.visible || !(isNew || forEverybody) || areHidden) return null;
  return (
    <SundaySkyCommonLink
      title={film.header ?? film.linkName ?? ''}
      onPress={() =>
        NavigationService.navigate('dedicatedVideoPage', {
          screen: film.name ?? '',
          cta_location: 'Support',
          showWebView: true,
        })
      }
    />
  );
}
