import { useDispatch, useSelector } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { useAnswer } from '@/module/useAnswer';
import { sendEvent } from '@/services/analytics';
import { brand } from '@/themes/brand';
import { choiceCalls } from '../../calls/choiceCalls';
import { MENTAL_HEALTH } from '../../kinds/codes';
import { getCategoryCodesData, getNetworkCodes, getSubCategoryCodesData } from '../../selectors';
import { myCareTeam } from '../../state';

const { actions } = myCareTeam;
const ONCE = { takesHeld: true };

const TREATMENTS = {
  MHP: { text: 'mentalHealthProfessional', event: 'MENTAL_HEALTH_PROFESSIONAL' },
  MHF: { text: 'mentalHealthFacility', event: 'MENTAL_HEALTH_FACILITY' },
  ATF: { text: 'addictionTreatmentFacility', event: 'ADDICTION_TREATMENT_FACILITY' },
} as const;

type Treatment = keyof typeof TREATMENTS;
const treatmentIn = (value: unknown) =>
  (Object.keys(TREATMENTS) as Treatment[]).find(treatment => treatment === value) ?? null;

const tell = (step: string, value: string) =>
  sendEvent('find care scenario', 'advance search', `user successfully updated ${step}${value}`);

/** The kind of provider that the member is looking for, and the specialty within it. */
export function useKinds() {
  const dispatch = useDispatch();
  const trackPress = useTrackPress();
  const texts = useTexts('careTeam');
  const language = useLanguage();
  const networkList = useSelector(getNetworkCodes) ?? null;
  const orvStatus = useSelector(getOrvStatus);
  const { ChangeSelectedProviderType, ChangeSelectedSpecialistType, behaviorTreatmentOption } = useSelector(
    myCareTeam.read,
  );
  const asked = { language: language.toUpperCase(), networkList };
  useAnswer(
    myCareTeam,
    choiceCalls.getFindCareCategoryCodes,
    { ...asked, orvStatus, applicationId: brand.appId },
    ONCE,
  );
  const chosen = String(ChangeSelectedProviderType?.value ?? '');
  const treatment = behaviorTreatmentOption ?? treatmentIn(chosen);
  const categoryCode = treatment ?? chosen;
  const inKind = useAnswer(
    myCareTeam,
    choiceCalls.getFindCareSubCategoryCodes,
    categoryCode ? { ...asked, categoryCode } : undefined,
    ONCE,
  );
  const kinds = useSelector(getCategoryCodesData);
  const specialties = useSelector(getSubCategoryCodesData);

  const treat = (option: Treatment) => {
    trackPress({
      capability: 'FIND_CARE',
      subCapability: 'FILTERS',
      language,
      subSubCapability: TREATMENTS[option].event,
    });
    dispatch(actions.changeTreatmentOption(option));
    dispatch(actions.actionChangeSelectedSpecialistType(null));
  };
  const providerTypeSelected = (value: string) => {
    tell('provider type', value);
    dispatch(actions.actionChangeCategoryCodeIndex(kinds.findIndex(kind => kind.value === value)));
    dispatch(actions.actionChangeSelectedProviderType(kinds.find(kind => kind.value === value) ?? null));
    dispatch(actions.changeTreatmentOption(null));
    // Resets the specialty, because it belongs to the previous kind.
    dispatch(actions.actionChangeSelectedSpecialistType(null));
  };
  const specialtyTypeSelected = (value: string) => {
    tell('specialist type', value);
    const specialty = specialties.find(entry => entry.value === value) ?? null;
    if (specialty || !value) dispatch(actions.actionChangeSelectedSpecialistType(specialty));
  };
  return {
    kind: treatment ? MENTAL_HEALTH : chosen,
    kinds,
    providerTypeSelected,
    treatment,
    treatments:
      treatment || chosen === MENTAL_HEALTH
        ? (Object.keys(TREATMENTS) as Treatment[]).map(value => ({
            value,
            label: texts[TREATMENTS[value].text],
          }))
        : [],
    treat,
    specialty: ChangeSelectedSpecialistType,
    specialties: categoryCode && inKind.state === 'shown' ? specialties : [],
    /** The state of loading the specialties. */
    inKind: { state: categoryCode ? inKind.state : ('shown' as const), onRetry: inKind.retry },
    specialtyTypeSelected,
  };
}
