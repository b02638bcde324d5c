import { colors } from '@/themes/colors';

/** The texts for whether a provider takes patients, in the member's language. */
interface StatusTexts {
  acceptingPatients?: string;
  acceptingCurrentPatients?: string;
  acceptingFamily?: string;
  notAcceptingPatients?: string;
}

const ICONS = {
  acceptingPatients: '#008A00',
  acceptingCurrentPatients: '#9B6D03',
  acceptingFamily: '#008A00',
  notAcceptingPatients: '#FF0000',
} as const satisfies Required<StatusTexts>;

const STATUSES = Object.keys(ICONS) as (keyof typeof ICONS)[];
const QUIET_BACKGROUND = '#FFFAE6';

/** The colours for a provider's status. The text is legible on any of the backgrounds. */
export function patientStatusColors(status: string | null | undefined, texts: StatusTexts) {
  const { careTeamPatientsMessage: palette } = colors;
  const known = status ? STATUSES.find(name => texts[name] === status) : undefined;
  return {
    icon: known ? ICONS[known] : ICONS.acceptingCurrentPatients,
    text: known ? palette[known] : palette.default,
    background: known === 'acceptingPatients' ? palette.acceptingPatientsBackground : QUIET_BACKGROUND,
  };
}
