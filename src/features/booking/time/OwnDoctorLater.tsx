import { useSelector } from 'react-redux';
import { getCareTeam } from '@/care/careTeam';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { TimeSlot } from '@/services/member/appointments';
import { fill } from '@/texts/fill';
import { type BookedProvider, isOwnLaterThan } from '../provider';
import { dayOfSlot } from './words';

interface OwnDoctorLaterProps {
  provider: BookedProvider;
  times: readonly TimeSlot[];
}

/** Tells members who have chosen a new doctor if one of these times is before the change. */
export function OwnDoctorLater({ provider: shown, times }: OwnDoctorLaterProps) {
  const { pcpFrom } = useTexts('careTeam');
  const language = useLanguage();
  // Search results don't have the date of the change, but the care team does.
  const inTeam = useSelector((root: object) =>
    getCareTeam(root)?.primaryCarePhysician?.find(
      ({ isUpcomingPCP, providerKey }) => isUpcomingPCP && providerKey === shown.providerKey,
    ),
  );
  const provider = { ...shown, effectiveDate: inTeam?.effectiveDate ?? shown.effectiveDate };
  if (!times.some(time => isOwnLaterThan(provider, dayOfSlot(time)))) return null;
  const date = formatDate(provider.effectiveDate, 'long', { language }) ?? '';
  return (
    <MessageBanner level="info">
      {fill(pcpFrom, { name: provider.providerDisplayName ?? '', date })}
    </MessageBanner>
  );
}
