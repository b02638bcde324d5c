import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import CalendarPlus from 'lucide-react-native/icons/calendar-plus';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import UserCheck from 'lucide-react-native/icons/user-check';
import UserX from 'lucide-react-native/icons/user-x';
import { formatDate } from '@/format/formatDate';
import type { ChatPcpRecord } from '@/services/chat/templates';
import type { Language } from '@/services/member/session';
import type { ChatPhysicianTexts } from '@/texts/assistantPhysicians';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

const tones = {
  current: { stroke: colors.core1Dark, ground: colors.core1Light },
  positive: { stroke: colors.systemPositiveDark, ground: colors.systemPositiveLight },
  caution: { stroke: colors.systemCautionDark, ground: colors.systemCautionLight },
  negative: { stroke: colors.systemNegativeDark, ground: colors.systemNegativeLight },
};

interface Alert {
  icon: Drawing;
  tone: (typeof tones)[keyof typeof tones];
  message: string;
}

type Text = (key: keyof ChatPhysicianTexts) => string;

/**
 * Notices for choosing this doctor: whether they are already the member's, are joining or leaving, and accept patients.
 */
export function renderAlerts(
  record: ChatPcpRecord | null | undefined,
  text: Text,
  language: Language,
): Alert[] {
  if (!record) return [];
  // Written out, because numbers alone would mean another date in the other language.
  const inWords = (date: string) => formatDate(date, 'long', { language }) ?? date;
  const alerts: Alert[] = [];
  const add = (tone: keyof typeof tones, icon: Drawing, ...words: string[]) =>
    alerts.push({ icon, tone: tones[tone], message: words.join(' ') });

  const { isCurrentPCP, untill, isFuturePCP, start, leavingNetwork, enteringNetwork } = record;
  if (isCurrentPCP) add('current', UserCheck, text('label_pcp'));
  if (isCurrentPCP && untill) add('caution', CalendarClock, text('label_pcp_until'), inWords(untill));
  if (isFuturePCP && start) add('positive', CalendarPlus, text('label_pcp_starts'), inWords(start));
  if (leavingNetwork)
    add('negative', CalendarClock, text('label_pcp_leavingNetwork'), inWords(leavingNetwork));
  if (enteringNetwork)
    add('positive', CircleCheck, text('label_pcp_joiningNetwork'), inWords(enteringNetwork));

  const { code = '', label = '' } = record.acceptingNewPatients ?? {};
  if (['OP', 'Y'].includes(code)) add('positive', CircleCheck, text('label_accepting_new_patients'));
  if (['NA', 'N'].includes(code)) add('negative', UserX, label);
  if (['ACC', 'E'].includes(code)) add('caution', CircleCheck, label);
  return alerts;
}
