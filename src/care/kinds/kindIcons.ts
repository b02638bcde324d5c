import Bandage from 'lucide-react-native/icons/bandage';
import Bone from 'lucide-react-native/icons/bone';
import Brain from 'lucide-react-native/icons/brain';
import Calculator from 'lucide-react-native/icons/calculator';
import Eye from 'lucide-react-native/icons/eye';
import FlaskConical from 'lucide-react-native/icons/flask-conical';
import HandHeart from 'lucide-react-native/icons/hand-heart';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Hospital from 'lucide-react-native/icons/hospital';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import PersonStanding from 'lucide-react-native/icons/person-standing';
import Pill from 'lucide-react-native/icons/pill';
import Siren from 'lucide-react-native/icons/siren';
import Smile from 'lucide-react-native/icons/smile';
import Star from 'lucide-react-native/icons/star';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import Syringe from 'lucide-react-native/icons/syringe';
import UserRound from 'lucide-react-native/icons/user-round';
import type { Drawing } from '@/themes/drawings';

/** Icons by the back end's names for the kinds of care. Each icon has the same meaning on every page. */
const KIND_ICONS: Readonly<Record<string, Drawing | undefined>> = {
  primaryCare: UserRound,
  preferredProvider: Star,
  specialists: Stethoscope,
  triageSpecialist: Stethoscope,
  surgerysos: Bandage,
  urgentCareCenters: Siren,
  behavioralHealth: Brain,
  mentalHealthProfessional: MessagesSquare,
  mentalHealthFacility: Brain,
  mentalWellBeingSupportService: Brain,
  addictionTreatmentFacility: HandHeart,
  supportServices: PersonStanding,
  facilities: Hospital,
  hospitalFacility: Hospital,
  pharmacy: Pill,
  dental: Smile,
  generalDentistry: Smile,
  oralMaxillofacial: Smile,
  otherDentistryServices: Smile,
  vision: Eye,
  ancillary: Eye,
  labTesting: FlaskConical,
  labssos: FlaskConical,
  'x-RayImaging': Bone,
  imagingsos: Bone,
  immunizationsos: Syringe,
  costEstimate: Calculator,
  costQuickLink: Calculator,
};

export const kindIcon = (kind = '') => KIND_ICONS[kind] ?? HeartPulse;
