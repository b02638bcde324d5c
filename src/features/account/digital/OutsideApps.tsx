/*
 * Lists the apps that still read the member's data, and lets a member with edit rights stop each
 * one with a single press. The list comes from the account module's answer, minus the apps that
 * `isStopped` recognises. `remove` hands the stop requests to `useChange`, which supplies the
 * sending flag and the problem text shown above the list. A refused request therefore leaves the
 * app in its row, ready for another press.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useChange } from '@/components/form/useChange';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { getPermissions } from '@/member/account/permissions';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { isStopped, stopRequests } from '../sharing/stopRequests';

/** The apps that may read the member's data, each with a button that ends this immediately. */
export default function OutsideApps() {
  const texts = useTexts('myAccount');
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getThirdPartyApps, {});
  // The rule must be exactly `edit`. With another value, or before permissions exist, the rows
  // show names without buttons.
  const mayStop = useSelector((root: object) => getPermissions(root)?.thirdPartyApps === 'edit');
  const { change, isSending, problem } = useChange();
  const apps = answer?.data?.apps;
  // Stays undefined while there is no answer, which keeps "not known yet" distinct from an empty
  // list when `listState` looks at it. If two apps are listed and one is stopped, one row remains;
  // if both are stopped, the list is empty.
  const reading = apps?.filter(app => !isStopped(app));
  // The empty dependency list reports the screen view on mount and not again on later renders.
  useEffect(() => sendScreenView('dataSharing'), []);

  // The event goes out before the request, so it records the press even when the plan then
  // refuses. `isSending` is shared by the rows, so one running request disables each remove
  // button.
  const remove = (id: string) => {
    sendEvent(
      'data sharing scenario',
      'remove function',
      'user can revoke data sharing with any fitness apps',
    );
    return change(stopRequests(id));
  };
  return (
    <Screen>
      <AppText>{texts.appsNote}</AppText>
      {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
      <PageState
        state={listState(state, reading)}
        onRetry={retry}
        title={texts.noOutsideApps}
        message={texts.noOutsideAppsNote}
      >
        <RowCard>
          {reading?.map(({ id, appName = '' }) => (
            <View key={id} style={styles.row}>
              <AppText style={styles.name}>{`${appName}:`}</AppText>
              {mayStop ? (
                <AppButton
                  kind="smallLink"
                  title={texts.dataSharingRemoveButton}
                  label={`${texts.dataSharingRemoveButton}: ${appName}`}
                  disabled={isSending}
                  onPress={() => remove(id)}
                />
              ) : null}
            </View>
          ))}
        </RowCard>
      </PageState>
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 52 },
  name: { flex: 1 },
});
