/*
 * Lists the outside apps in two tabs, those that still read the member's data and those that have
 * ended. `isStopped` alone decides the tab, the heading's count and whether an app can be stopped.
 * From a card the member goes on to the app's page or to the confirmation, and both get the whole
 * app as `responseItem`.
 */
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Tabs } from '@/components/cards/Tabs';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { openWebPage } from '@/components/outside/openWebPage';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { getPermissions } from '@/member/account/permissions';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { OutsideApp } from '@/services/member/account';
import { urlConfig } from '@/services/urlConfig';
import { fill } from '@/texts/fill';
import type { layouts } from '../screens';
import { AppCard } from './AppCard';
import { isStopped } from './stopRequests';
import { useSharingEvent } from './useSharingEvent';

/**
 * Each key is the tab's identity and also the name of its title in the texts.
 */
const TABS = ['sharingNow', 'sharingEnded'] as const;
/**
 * Stands in while there is no answer, or the answer has no apps, so that the filters below can
 * run.
 */
const NO_APPS: readonly OutsideApp[] = [];

/** Other companies' apps that read the member's data now, or used to. */
export default function DataSharing() {
  const texts = useTexts('myAccount');
  const language = useLanguage();
  const { navigate } = useModule<typeof layouts.navreimagined>();
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getThirdPartyApps, {});
  // As long as the rights are unknown this is false, so the link for stopping appears only once
  // editing is known to be allowed.
  const mayStop = useSelector((root: object) => getPermissions(root)?.thirdPartyApps === 'edit');
  const [tab, setTab] = useKeptState<(typeof TABS)[number]>('tab', 'sharingNow');
  const { apps, isMemberHasPersonalRep } = answer?.data ?? {};
  const tell = useSharingEvent(isMemberHasPersonalRep === true);
  // Kept apart from `shown` because the heading needs it on both tabs. With one active, one
  // stopped and one expired app, the heading counts 1 either way, while the second tab shows 2
  // cards.
  const reading = (apps ?? NO_APPS).filter(app => !isStopped(app));
  const shown = tab === 'sharingNow' ? reading : (apps ?? NO_APPS).filter(isStopped);

  const title = reading.length ? fill(texts.appsRead, { count: reading.length }) : texts.noAppReads;
  return (
    <Screen>
      <PageState
        state={listState(state, apps)}
        onRetry={retry}
        title={texts.noOutsideApps}
        message={texts.noOutsideAppsNote}
      >
        <AppText variant="title">{title}</AppText>
        <AppText>{texts.appsNote}</AppText>
        <Tabs items={TABS.map(key => ({ key, title: texts[key] }))} selected={tab} onSelect={setTab} />
        {shown.length ? null : <AppText>{texts.noAppsHere}</AppText>}
        {shown.map(app => (
          <AppCard
            key={app.id}
            app={app}
            onDetails={() => {
              tell.list(app.Status);
              navigate('dataSharingStatus', { responseItem: { item: app } });
            }}
            onStop={
              mayStop && !isStopped(app)
                ? () => {
                    // The press has its own name in the log, which `listEvent` uses only for the
                    // status `active`.
                    navigate('stopSharing', { responseItem: { item: app } });
                    tell.list(app.Status, 'Action_StopSharing_CTA');
                  }
                : undefined
            }
          />
        ))}
        <MessageBanner>{texts.appsTip}</MessageBanner>
      </PageState>
      <AppButton
        kind="link"
        title={texts.learnAboutApps}
        onPress={() => openWebPage(urlConfig.outsideAppsURL[language])}
      />
    </Screen>
  );
}
