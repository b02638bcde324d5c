/*
 * Shows one app in detail and offers to stop it. The app arrives with the navigation, but the
 * stored list takes precedence, so after a stop on the next page this one shows the new status and
 * drops its button. Text, button and logged event all rest on the same `item`.
 */
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { getPermissions } from '@/member/account/permissions';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { OutsideApp } from '@/services/member/account';
import type { layouts } from '../screens';
import { AppStatus } from './AppStatus';
import { isStopped } from './stopRequests';
import { useAppDays } from './useAppDays';
import { useSharingEvent } from './useSharingEvent';

/** The page of one app: what it reads, since when, and what its status means. */
export default function DataSharingStatus({ responseItem }: { responseItem: { item: OutsideApp } }) {
  const { id } = responseItem.item;
  // The app may have been stopped since.
  const newest = useSelector((root: object) =>
    myAccount.read(root).getThirdPartyAppsSuccess?.data.apps?.find(app => app.id === id),
  );
  // The app that was passed in remains the fallback, for when the list isn't loaded or no longer
  // contains this id.
  const item = newest ?? responseItem.item;
  const mayStop = useSelector((root: object) => getPermissions(root)?.thirdPartyApps === 'edit');
  const texts = useTexts('myAccount');
  const { pop, navigate } = useModule<typeof layouts.navreimagined>();
  const tell = useSharingEvent(item.memberHasPerRep === true);
  const days = useAppDays(item);
  // Keyed by the same three words as in `AppStatus`. The lookup below goes through `isStopped` as
  // well, so a missing status gets the text for `active` and the two can't disagree.
  const MEANING = { active: texts.activeMeans, stopped: texts.stoppedMeans, expired: texts.expiredMeans };
  // The header's arrow and the lower button share this, so both ways back are logged alike. The
  // event carries the status that the member saw last.
  const back = () => {
    tell.details(item.Status);
    pop();
  };
  return (
    <>
      <AppHeader text={texts.dataSharingMenuLabel} onBack={back} />
      <Screen
        bottom={
          <>
            {mayStop && !isStopped(item) ? (
              <AppButton
                title={texts.stopSharing}
                onPress={() => navigate('stopSharing', { responseItem: { item } })}
              />
            ) : null}
            <AppButton kind="outlined" title={texts.backToApps} onPress={back} />
          </>
        }
      >
        <AppStatus app={item} />
        <AppText variant="title">{item.appName}</AppText>
        {item.reads ? <AppText>{item.reads}</AppText> : null}
        <AppText>{days}</AppText>
        <AppText>{MEANING[isStopped(item) ? item.Status : 'active']}</AppText>
      </Screen>
    </>
  );
}
