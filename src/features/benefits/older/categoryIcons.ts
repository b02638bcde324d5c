import Accessibility from 'lucide-react-native/icons/accessibility';
import Ambulance from 'lucide-react-native/icons/ambulance';
import Baby from 'lucide-react-native/icons/baby';
import Brain from 'lucide-react-native/icons/brain';
import Dumbbell from 'lucide-react-native/icons/dumbbell';
import Ear from 'lucide-react-native/icons/ear';
import Eye from 'lucide-react-native/icons/eye';
import HandHeart from 'lucide-react-native/icons/hand-heart';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Hospital from 'lucide-react-native/icons/hospital';
import Microscope from 'lucide-react-native/icons/microscope';
import Pill from 'lucide-react-native/icons/pill';
import ScanLine from 'lucide-react-native/icons/scan-line';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Slice from 'lucide-react-native/icons/slice';
import Smile from 'lucide-react-native/icons/smile';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import type { Drawing } from '@/themes/drawings';

const ICONS: Readonly<Record<string, Drawing>> = {
  specialists: Stethoscope,
  urgent: Ambulance,
  imaging: ScanLine,
  lab: Microscope,
  hospital: Hospital,
  mentalHealth: Brain,
  maternity: Baby,
  pharmacy: Pill,
  vision: Eye,
  hearing: Ear,
  dental: Smile,
  preventive: HeartPulse,
  surgery: Slice,
  therapy: Dumbbell,
  equipment: Accessibility,
  extracoverage: HandHeart,
};

/** The icon for a category such as "benefits.dental". */
export const iconOf = (key: string) => ICONS[key.replace('benefits.', '')] ?? ShieldCheck;
