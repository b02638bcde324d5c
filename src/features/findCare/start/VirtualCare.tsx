import type { Dispatch } from '@reduxjs/toolkit';
import Video from 'lucide-react-native/icons/video';
import { useSelector, useStore } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { ActionCard } from '@/components/cards/ActionCard';
import { openPartnerApp } from '@/links/openPartnerApp';
import { getMemberContractPlanName, getMyVaskaConnectedCareStatus } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';

/** The partner for virtual care, for members whose plan has one. */
export function VirtualCare() {
  const { dispatch, getState } = useStore<object>();
  const texts = useTexts('careTeam');
  const { zerozuzIosApp, zerozuzAndroidApp } = useTexts('dashboard');
  const isConnected = useSelector(getMyVaskaConnectedCareStatus);
  const isMember = useSelector(
    (root: object) =>
      getMemberContractPlanName(root).isZerozuzPCP ||
      myCareTeam.read(root).virtualHealthSuccess?.isZerozuzPCP,
  );
  if (!isMember && !isConnected) return null;
  const open = () => openPartnerApp(dispatch as Dispatch, getState);
  const title = isConnected ? texts.myVaskaZerozuzBtnText : texts.zerozuzButtonText;
  return (
    <ActionCard
      icon={Video}
      title={texts.zerozuzHeader}
      text={isConnected ? texts.myVaskaZerozuz : texts.zerozuzDesc}
      links={zerozuzIosApp && zerozuzAndroidApp ? [{ title, onPress: open }] : []}
    />
  );
}
