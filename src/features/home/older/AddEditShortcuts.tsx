import CirclePlus from 'lucide-react-native/icons/circle-plus';
import CircleX from 'lucide-react-native/icons/circle-x';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Tile } from '@/components/cards/Tile';
import { TileGrid } from '@/components/cards/TileGrid';
import { showAlert } from '@/components/feedback/showAlert';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { dashboard } from '@/member/dashboard';
import { MainShortCuts } from '@/member/links/shortcuts';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { Shortcut } from '@/services/member/configuration';
import { useOutcome } from '@/slices/useOutcome';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';
import { shortcutTitle } from '../shortcutNames';
import { getEditedShortcuts, getSavedShortcuts, getShortcutOwner } from './selectors';
import { changesBetween, countOnHome, isChange, toggle } from './shortcutEditing';
import { useFrogWords } from './useOlderWords';

const { actions } = dashboard;
const countEvent = (action: string, label: string) => sendEvent('dashboard scenario', action, label);

/** Lets the member choose the shortcuts on the home. */
export default function AddEditShortcuts() {
  const { dispatch, getState } = useStore<object>();
  const texts = useTexts('dashboard');
  const words = useFrogWords();
  const { pop } = useModule();
  const shortcuts = useSelector(getEditedShortcuts);
  // Changes are discarded if the member leaves without saving.
  useEffect(() => () => void dispatch(actions.clearShortcutData()), [dispatch]);

  // Loads the new shortcuts before returning to the home.
  const leave = () => pop();
  const showOnHome = useOutcome(actions.getConfigRequest, { succeeded: leave, failed: leave });
  const tellFailure = () => showAlert({ title: words.notSaved, message: words.notSavedMessage });
  const changesNow = () => changesBetween(getSavedShortcuts(getState()), shortcuts);
  // Perhaps only the answer was lost, so this checks whether the choice has been saved.
  const findOut = useOutcome(actions.getConfigRequest, {
    succeeded: () => (isChange(changesNow()) ? tellFailure() : leave()),
    failed: tellFailure,
  });
  const send = useOutcome(actions.updateShortCutsRequest, {
    failed: () => findOut(),
    succeeded: answer => (`${answer?.responseCode}` === '0' ? showOnHome() : tellFailure()),
  });
  const save = () => {
    countEvent('apply shortcut', 'successfully created shortcut');
    const changes = changesNow();
    if (isChange(changes)) return send({ ...changes, ...getShortcutOwner(getState()) });
    showAlert({
      title: texts.manageShortcuts,
      message: texts.pleaseAddRemoveShortcuts,
      dismissable: false,
    });
  };
  const change = (shortcut: Shortcut) => {
    countEvent('add/delete shortcut', `create shortcut ${shortcut.key}`);
    dispatch(actions.changeDashboardItems(toggle(shortcuts, shortcut)));
  };
  return (
    <>
      <AppHeader text={texts.manageShortcuts} />
      <Screen bottom={<AppButton title={words.save} onPress={save} />}>
        <View>
          <AppText variant="heading" aria-live="polite">
            {words.chosen(countOnHome(shortcuts), shortcuts.length)}
          </AppText>
          <AppText variant="note">{words.editHint}</AppText>
        </View>
        <TileGrid perLine={3}>
          {shortcuts.map(shortcut => (
            <Tile
              key={shortcut.key}
              face="sign"
              role="checkbox"
              aria-checked={countOnHome([shortcut]) > 0}
              disabled={shortcut.isMandatory}
              destination={shortcut.key}
              title={shortcutTitle(MainShortCuts(shortcut), texts)}
              onPress={() => change(shortcut)}
            >
              {shortcut.isMandatory ? null : (
                <View style={styles.mark}>
                  <Icon
                    of={shortcut.isShortcut ? CircleX : CirclePlus}
                    size={isTablet ? 40 : 30}
                    color={colors.iconPrimary}
                  />
                </View>
              )}
            </Tile>
          ))}
        </TileGrid>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    top: -8,
    left: -8,
    borderRadius: 20,
    backgroundColor: colors.cardBackgroundPrimary,
  },
});
