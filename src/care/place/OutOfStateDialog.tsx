import { useSelector } from 'react-redux';
import { Dialog } from '@/components/feedback/Dialog';
import { openWebPage } from '@/components/outside/openWebPage';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { isPellar } from '@/themes/brand';
import { getFindCareFlags } from '../selectors';
import { useChosenPlace } from './useChosenPlace';

interface OutOfStateDialogProps {
  onClose: () => void;
  /** Searches near home instead. */
  onHome?: () => void;
  /** Continues to the search, though the plan covers fewer doctors there. */
  onGoOn?: () => void;
  /** Opens the estimate for a single service there. */
  onEstimate?: () => void;
}

/** The member's options where their plan's own network has no providers. */
export function OutOfStateDialog({ onClose, onHome, onGoOn, onEstimate }: OutOfStateDialogProps) {
  const texts = useTexts('providerSearch');
  const { nationallyLabelLink, findADentistLink } = useTexts('careTeam');
  const { place, goHome } = useChosenPlace();
  const isDental = useSelector((root: object) => Boolean(getFindCareFlags(root)?.isDentalOnly));
  const { navigate } = useModule<CareScreens>();
  const trackPress = useTrackPress();
  const { leave, terms } = useLeaveApp((address: string) => {
    onClose();
    openWebPage(address);
  });

  const count = (link_text: string) =>
    sendEvent('link_click', { link_type: 'modal button', link_text, modal_name: 'out of state search' });
  const findPharmacy = () => {
    count('pharmacy');
    trackPress({
      capability: 'FIND_CARE',
      subCapability: 'FIND_CARE_RESULTS',
      subSubCapability: 'OOS_MODAL_PHARMACY',
    });
    onClose();
    navigate('quickLinkDetails', { title: 'pharmacy', parentCode: '07' });
  };
  const findElsewhere = () => {
    count('health');
    leave(directory);
  };
  const goOn = () => {
    count('health');
    onClose();
    onGoOn?.();
  };
  const estimate = () => {
    count('cost estimate');
    onClose();
    onEstimate?.();
  };
  const searchAtHome = () => {
    onClose();
    goHome?.();
    onHome?.();
  };
  // Some members live outside the network's area.
  const isAway = place?.selectedLocation !== 'homeLocation';
  const directory = isDental ? findADentistLink : nationallyLabelLink;
  if (terms) return terms;
  return (
    <Dialog
      title={texts.outOfStateTitle}
      message={texts.outOfStateText}
      onDismiss={onClose}
      closable
      buttons={[
        ...(onEstimate ? [{ kind: 'outlined' as const, title: texts.estimateThere, onPress: estimate }] : []),
        ...(onGoOn
          ? [{ kind: 'outlined' as const, title: texts.searchAwayToo, onPress: goOn }]
          : directory && !isPellar
            ? [{ kind: 'outlined' as const, title: texts.outOfStateDoctors, onPress: findElsewhere }]
            : []),
        ...(isDental
          ? []
          : [{ kind: 'outlined' as const, title: texts.outOfStatePharmacies, onPress: findPharmacy }]),
        ...(goHome && isAway ? [{ title: texts.searchAnyway, onPress: searchAtHome }] : []),
      ]}
    />
  );
}
