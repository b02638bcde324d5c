import Bone from 'lucide-react-native/icons/bone';
import Brain from 'lucide-react-native/icons/brain';
import Calculator from 'lucide-react-native/icons/calculator';
import Clock from 'lucide-react-native/icons/clock';
import Eye from 'lucide-react-native/icons/eye';
import FlaskConical from 'lucide-react-native/icons/flask-conical';
import HandHeart from 'lucide-react-native/icons/hand-heart';
import Hospital from 'lucide-react-native/icons/hospital';
import Pill from 'lucide-react-native/icons/pill';
import Smile from 'lucide-react-native/icons/smile';
import Star from 'lucide-react-native/icons/star';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import Syringe from 'lucide-react-native/icons/syringe';
import UserRound from 'lucide-react-native/icons/user-round';
import type { Drawing } from '@/themes/drawings';

/** By the back end's names of the kinds of care. */
const KIND_ICONS: Readonly<Record<string, Drawing | undefined>> = {
  primaryCare: UserRound,
  preferredProvider: Star,
  specialists: Stethoscope,
  triageSpecialist: Stethoscope,
  surgerysos: Stethoscope,
  urgentCareCenters: Clock,
  behavioralHealth: Brain,
  mentalHealthProfessional: UserRound,
  mentalHealthFacility: Brain,
  mentalWellBeingSupportService: Brain,
  addictionTreatmentFacility: HandHeart,
  supportServices: HandHeart,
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

export const kindIcon = (kind = '') => KIND_ICONS[kind] ?? Stethoscope;
