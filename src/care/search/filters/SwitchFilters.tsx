import { StyleSheet, View } from 'react-native';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { InfoTip } from '@/components/feedback/InfoTip';
import { CheckBox } from '@/components/form/CheckBox';
import { RadioButtons } from '@/components/form/RadioButtons';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useSwitches } from './useSwitches';

/** Checkboxes, and the choice between visits in person and by video. */
export function SwitchFilters() {
  const { apptSchedulingFilter, level1Filter } = useTexts('providerSearch');
  const texts = useTexts('careTeam');
  const { preferred, level1, appointments, visits } = useSwitches();
  return (
    <>
      {preferred ? (
        <View style={styles.explained}>
          <CheckBox isChecked={preferred.isOn} onChange={preferred.change}>
            {texts.quickLinkPPN}
          </CheckBox>
          <InfoTip title={texts.quickLinkPPN}>
            <AppText variant="small">
              <AppText variant="smallBold">{texts.ppnBannerHeader}</AppText>
              {` ${texts.toolTipPPN} `}
              <AppText variant="smallBold">{texts.toolTipPPNApply}</AppText>
            </AppText>
          </InfoTip>
        </View>
      ) : null}
      {level1 ? (
        <CheckBox isChecked={level1.isOn} onChange={level1.change}>
          {level1Filter}
        </CheckBox>
      ) : null}
      {appointments ? (
        <CheckBox isChecked={appointments.isOn} onChange={appointments.change}>
          {apptSchedulingFilter}
        </CheckBox>
      ) : null}
      <CollapsiblePanel title={texts.bhVisitPreferences} startsOpen={visits.selected !== null}>
        <RadioButtons
          options={[
            { value: 'N', label: texts.bhVisitOption2VC },
            { value: 'Y', label: texts.bhVisitOption3VC },
          ]}
          selected={visits.selected}
          onSelect={visits.change}
        />
      </CollapsiblePanel>
    </>
  );
}

const styles = StyleSheet.create({ explained: { flexDirection: 'row', alignItems: 'center' } });
