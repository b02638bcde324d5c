/*
 * A fixed table that gives the icon for a kind of care, looked up by its text key.
 */
import Bone from 'lucide-react-native/icons/bone';
import Brain from 'lucide-react-native/icons/brain';
import Clock from 'lucide-react-native/icons/clock';
import Eye from 'lucide-react-native/icons/eye';
import FlaskConical from 'lucide-react-native/icons/flask-conical';
import HandHeart from 'lucide-react-native/icons/hand-heart';
import Hospital from 'lucide-react-native/icons/hospital';
import Pill from 'lucide-react-native/icons/pill';
import Smile from 'lucide-react-native/icons/smile';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import UserRound from 'lucide-react-native/icons/user-round';
import type { Drawing } from '@/themes/drawings';

/**
 * Keys must match exactly, including upper and lower case, as in 'x-RayImaging'. The value type
 * includes undefined, so whoever looks up a key must handle one that isn't listed:
 * `KIND_ICONS.surgery` gives undefined. Several kinds may share an icon, so an icon doesn't
 * identify its kind.
 */
export const KIND_ICONS: Readonly<Record<string, Drawing | undefined>> = {
  primaryCare: UserRound,
  specialists: Stethoscope,
  urgentCareCenters: Clock,
  behavioralHealth: Brain,
  facilities: Hospital,
  pharmacy: Pill,
  dental: Smile,
  triageSpecialist: Stethoscope,
  vision: Eye,
  supportServices: HandHeart,
  mentalHealthProfessional: UserRound,
  mentalHealthFacility: Brain,
  addictionTreatmentFacility: HandHeart,
  hospitalFacility: Hospital,
  labTesting: FlaskConical,
  'x-RayImaging': Bone,
};
