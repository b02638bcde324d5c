import Accessibility from 'lucide-react-native/icons/accessibility';
import Activity from 'lucide-react-native/icons/activity';
import Ambulance from 'lucide-react-native/icons/ambulance';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import Award from 'lucide-react-native/icons/award';
import Bell from 'lucide-react-native/icons/bell';
import BookOpen from 'lucide-react-native/icons/book-open';
import Bot from 'lucide-react-native/icons/bot';
import Brain from 'lucide-react-native/icons/brain';
import Building2 from 'lucide-react-native/icons/building-2';
import Calculator from 'lucide-react-native/icons/calculator';
import Calendar from 'lucide-react-native/icons/calendar';
import Car from 'lucide-react-native/icons/car';
import ChartPie from 'lucide-react-native/icons/chart-pie';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleDashed from 'lucide-react-native/icons/circle-dashed';
import CircleDollarSign from 'lucide-react-native/icons/circle-dollar-sign';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleX from 'lucide-react-native/icons/circle-x';
import ClipboardCheck from 'lucide-react-native/icons/clipboard-check';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import Clock from 'lucide-react-native/icons/clock';
import CloudUpload from 'lucide-react-native/icons/cloud-upload';
import Coins from 'lucide-react-native/icons/coins';
import CreditCard from 'lucide-react-native/icons/credit-card';
import Download from 'lucide-react-native/icons/download';
import ExternalLink from 'lucide-react-native/icons/external-link';
import Eye from 'lucide-react-native/icons/eye';
import FileCheck from 'lucide-react-native/icons/file-check';
import FileImage from 'lucide-react-native/icons/file-image';
import FilePen from 'lucide-react-native/icons/file-pen';
import FileSpreadsheet from 'lucide-react-native/icons/file-spreadsheet';
import FileText from 'lucide-react-native/icons/file-text';
import Flag from 'lucide-react-native/icons/flag';
import FlipHorizontal from 'lucide-react-native/icons/flip-horizontal';
import Folder from 'lucide-react-native/icons/folder';
import Footprints from 'lucide-react-native/icons/footprints';
import Gift from 'lucide-react-native/icons/gift';
import Globe from 'lucide-react-native/icons/globe';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import Heart from 'lucide-react-native/icons/heart';
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Hospital from 'lucide-react-native/icons/hospital';
import House from 'lucide-react-native/icons/house';
import IdCard from 'lucide-react-native/icons/id-card';
import Inbox from 'lucide-react-native/icons/inbox';
import Info from 'lucide-react-native/icons/info';
import Languages from 'lucide-react-native/icons/languages';
import Leaf from 'lucide-react-native/icons/leaf';
import LifeBuoy from 'lucide-react-native/icons/life-buoy';
import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import Mail from 'lucide-react-native/icons/mail';
import Mailbox from 'lucide-react-native/icons/mailbox';
import MapIcon from 'lucide-react-native/icons/map';
import MapPin from 'lucide-react-native/icons/map-pin';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessageSquare from 'lucide-react-native/icons/message-square';
import Microscope from 'lucide-react-native/icons/microscope';
import MousePointerClick from 'lucide-react-native/icons/mouse-pointer-click';
import Network from 'lucide-react-native/icons/network';
import PackageOpen from 'lucide-react-native/icons/package-open';
import PartyPopper from 'lucide-react-native/icons/party-popper';
import Pencil from 'lucide-react-native/icons/pencil';
import Phone from 'lucide-react-native/icons/phone';
import Pill from 'lucide-react-native/icons/pill';
import Quote from 'lucide-react-native/icons/quote';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Repeat from 'lucide-react-native/icons/repeat';
import Scale from 'lucide-react-native/icons/scale';
import ScanLine from 'lucide-react-native/icons/scan-line';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import Search from 'lucide-react-native/icons/search';
import Send from 'lucide-react-native/icons/send';
import Shapes from 'lucide-react-native/icons/shapes';
import Share2 from 'lucide-react-native/icons/share-2';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import Smile from 'lucide-react-native/icons/smile';
import Square from 'lucide-react-native/icons/square';
import SquareCheck from 'lucide-react-native/icons/square-check';
import SquarePen from 'lucide-react-native/icons/square-pen';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import Sun from 'lucide-react-native/icons/sun';
import Syringe from 'lucide-react-native/icons/syringe';
import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import TimerOff from 'lucide-react-native/icons/timer-off';
import Trash2 from 'lucide-react-native/icons/trash-2';
import TrendingDown from 'lucide-react-native/icons/trending-down';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import Undo2 from 'lucide-react-native/icons/undo-2';
import UserCheck from 'lucide-react-native/icons/user-check';
import UserPlus from 'lucide-react-native/icons/user-plus';
import UserRound from 'lucide-react-native/icons/user-round';
import UsersRound from 'lucide-react-native/icons/users-round';
import Video from 'lucide-react-native/icons/video';
import Wallet from 'lucide-react-native/icons/wallet';
import Waves from 'lucide-react-native/icons/waves';
import Wifi from 'lucide-react-native/icons/wifi';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import X from 'lucide-react-native/icons/x';
import { brand } from './brand';
import {
  BlueAndYellowWave,
  type Drawing,
  HandHoldingPhone,
  StarsLeft,
  StarsRight,
  WaveBlueYellow,
} from './drawings';
import { named } from './named';

/**
 * Drawings by name, for names that come from the back end. This file is large, so `NamedIcon` loads it only when
 * needed. Screens that always show the same icon import that icon directly.
 */
export const Svgs: Readonly<Record<string, Drawing | undefined> & { noIcon: Drawing }> = {
  noIcon: Shapes,
  // The app's own drawings
  ...named(
    brand.mark,
    'AppLogo',
    'CalveraVaska',
    'Orvanta',
    'Orvanta_Logo_white',
    'vaska365Logo',
    'circle365Icon',
    'orvRewardsHealthyVaska',
    'ConfirmationPellar',
  ),
  AppSpanishLogo: brand.spanishMark,
  BlueAndYellowWave,
  waveBlueYellow: WaveBlueYellow,
  StarsLeft,
  StarsRight,
  // Symbols and actions
  Backarrow: ArrowLeft,
  ArrowRight,
  ChevronDown,
  ChevronLeft,
  ChevronRight,
  ChevronUp,
  ...named(X, 'Close', 'CloseIcon', 'Times', 'CancelIcon', 'cancelTask', 'AddPCPClose'),
  ...named(CircleX, 'CircleClose', 'Coincross', 'InvalidVerification'),
  ...named(Check, 'Check', 'checkBoxBoldTick'),
  ...named(
    CircleCheck,
    'CheckCircle',
    'CircleCheck',
    'circleCheck',
    'checkCircle',
    'CircleCheckWhite',
    'circleCheckSOS',
    'ConfirmationCheck',
    'RegistrationSuccess',
  ),
  ...named(SquareCheck, 'CheckSquare', 'SquareWithCheck'),
  ...named(Square, 'SquareWithoutCheck', 'checkBoxBold'),
  ...named(Info, 'Info', 'InfoCircle', 'InfoIcon', 'HowThisApplies'),
  ...named(CircleAlert, 'AlertInfoIcon', 'rewardsExclamation'),
  ExclamationTriangle: TriangleAlert,
  ...named(CircleQuestionMark, 'Question', 'QuestionCircle', 'NeedHelp'),
  ...named(Search, 'NoResults', 'FindCareLinkImage', 'IllustrationsFC'),
  filterHomeIcon: SlidersHorizontal,
  ...named(Pencil, 'Pencil2', 'EditNew'),
  Trash: Trash2,
  ...named(Download, 'Download', 'DownloadNew', 'DigitalDownload'),
  CloudUpload,
  doubleClick: MousePointerClick,
  flipLandscape: FlipHorizontal,
  TryAgain: RefreshCw,
  ...named(Bell, 'BellWithoutFill', 'NotificationsIcon'),
  SessionExpired: TimerOff,
  IconWireless: Wifi,
  ServiceError: WifiOff,
  ...named(TrendingUp, 'IconGreenArrowUp', 'IconRedArrowUp'),
  ...named(TrendingDown, 'IconGreenArrowDown', 'IconRedArrowDown'),
  ...named(ThumbsUp, 'ThumbsUp', 'ThumbsUpBlue', 'thumbUp'),
  thumbDown: ThumbsDown,
  Flag,
  ...named(Quote, 'Quotes', 'quoteFilled'),
  // People and places
  ...named(
    UserRound,
    'accountProfile',
    'ProviderAvatar',
    'avatarImage',
    'LumoAvatar',
    'MemberID',
    'AccountIconUbypWithOutYellow',
  ),
  UserExists: UserCheck,
  ...named(UserPlus, 'AddDoctor', 'AddPCPOverlay'),
  ...named(UsersRound, 'CoinMultipleUsers', 'ProviderWithMember', 'SelectedProviders'),
  AddressValidation: House,
  Map: MapIcon,
  MapPin,
  ...named(Hospital, 'Hospital', 'Hospital1', 'HospitalAvatar', 'HospitalAndFacilities', 'facilitiesTriage'),
  ...named(Building2, 'AddFacility', 'addictionTreatmentFacility', 'mentalHealthFacility'),
  ...named(Network, 'HMOIcon', 'PPOIcon'),
  // Care
  ...named(
    Stethoscope,
    'newStethoscope',
    'SSStethoscope',
    'Doctor1',
    'doctorIcon',
    'doctorIconWithOutYellow',
    'ubypDoctor',
    'physician',
    'PcpIcon',
    'GeneralProvider',
    'ProviderSpecialist',
    'IllustrationSpecialist',
    'IllustrationsOfficeVisit',
    'VPH_specialist',
    'primaryCareTriage',
    'preferredProviderTriage',
    'specialistTriage',
  ),
  ...named(Ambulance, 'UrgentCare', 'urgentCareTriage'),
  ...named(Brain, 'MentalHealth', 'VPH_mental_health', 'mentalHealthTriage', 'MeQuilibrium'),
  IllustrationImmunization: Syringe,
  ...named(ScanLine, 'IllustrationImaging', 'imagingTriage'),
  ...named(Microscope, 'IllustrationsTesting', 'testingTriage'),
  ...named(
    Pill,
    'prescriptionDrug',
    'PrimeLogo',
    'prescriptionIcon',
    'prescriptionIconWithOutYellow',
    'pricingDrug',
    'pharmacyTriage',
    'ssPharmacy',
    'ExtendedPharmacy',
    'detailsPharmacy',
  ),
  ...named(
    Smile,
    'CoinDental',
    'DentalClaims',
    'generalDentistryTriage',
    'oralMaxillofacialTriage',
    'otherDentistryServiceTriage',
    'paymentsDental',
    'unqInterstitialDentalIcon',
    'visionDentalTriage',
  ),
  visionTriage: Eye,
  ...named(
    HeartPulse,
    'HeartPulse',
    'EKG',
    'HealthstatsTabletLandscape',
    'HealthstatsTabletPortrait',
    'detailsMedical',
    'detailsHealth',
    'paymentsHealth',
    'unqInterstitialHealthIcon',
  ),
  WhiteHeart: Heart,
  ...named(
    HeartHandshake,
    'HeartHands',
    'careManagementIcon',
    'careImage2',
    'careManageNurseImg',
    'Nurse_Line_Logo',
  ),
  ...named(Activity, 'activityTracker', 'CareLaunchActiveProgram', 'careLaunchHealthTrack'),
  ...named(Footprints, 'Sneakers', 'fitness'),
  HealthSheild: ShieldCheck,
  ...named(Accessibility, 'accessibilityWheelchair', 'AccessibleIcon', 'AccessibilityLinkImage'),
  ...named(Calendar, 'Calendar', 'Calendar1', 'IconCalendar', 'careLaunchSchedule'),
  ...named(Sun, 'sunIcon', 'SunRays'),
  WavesIcon: Waves,
  // Messages and documents
  Hand_holding_phone: HandHoldingPhone,
  ...named(Phone, 'PhoneIcon', 'PhoneCall', 'CallPhone', 'iconCall'),
  ...named(Video, 'VideoCamera', 'VaskaVirtualCare_Logo', 'VaskaVirtualCareLogo'),
  ChatConversation: MessageCircle,
  ...named(Bot, 'chatBot', 'chatBotLogo'),
  ChatSend: Send,
  MessageInbox: Inbox,
  ...named(Mail, 'Mailicon', 'emailConsulatation'),
  ComposeMail: SquarePen,
  ...named(LifeBuoy, 'SupportLinkImage', 'supportServices'),
  WebIconLinkImage: Globe,
  SpeakAnotherLanguageLinkImage: Languages,
  NonDiscriminationLinkImage: Scale,
  PrivacyPolicyLinkImage: LockKeyhole,
  ...named(ScrollText, 'TermsOfUse', 'TermsOfUseLinkImage'),
  Glossary2: BookOpen,
  GoPaperless: Leaf,
  ...named(Mailbox, 'GoPaperlessOptout', 'OptOutPaperless'),
  ...named(FileText, 'Pdf', 'PdfLogo', 'DocLogo', 'TextLogo', 'medicarePdfLink'),
  CsvLogo: FileSpreadsheet,
  JpgLogo: FileImage,
  FileAnAppeal: FilePen,
  ...named(
    IdCard,
    'IdCardFrontPellar',
    'PellarIdCardBack',
    'CVDentalCard',
    'CVHealthCard',
    'idCard',
    'idCardLandscape',
    'IDCardtap',
  ),
  ...named(ClipboardCheck, 'notePadCheck', 'My_Suvery_Header_Image'),
  registrationStep1: ClipboardList,
  ...named(PackageOpen, 'UnboxUbyp', 'UnboxUbypWithOutYellow'),
  ...named(
    ExternalLink,
    'Zerozuz',
    'Zerozuz_Partner_Logo',
    'ThirdPartyZerozuz',
    'ardevoSvg',
    'ardevoImage',
    'Ardevo',
    'aDVSvg',
    'aDVVerticalSvg',
  ),
  // Money and rewards
  ...named(Coins, 'Coin', 'Task_Coin_Task_Card', 'CoinPlus', 'CoinUser', 'arrowCoin'),
  ...named(CircleDollarSign, 'DollarBill', 'dollarBillIcon', 'usd', 'SSDollarSign'),
  paymentsAutopayDollar: Repeat,
  ...named(
    Calculator,
    'CostEstimatorCalculator',
    'IllustrationsCostEstimate',
    'IllustrationsCE',
    'iconEstimate',
  ),
  ...named(ReceiptText, 'CostSummary', 'BillService'),
  CircularPieChart: ChartPie,
  ...named(Wallet, 'appleWallet', 'googleWallet'),
  ...named(Award, 'RewardsRibbon', 'rewardsRibbonIcon', 'Level1', 'Nivel1'),
  ...named(Gift, 'rewardsGiftCard', 'IconRewards', 'newRewards', 'careLaunchRewards'),
  rewardscenterconfetti: PartyPopper,
  rewardsCarJellybean: Car,
  // Destinations of the member's navigation
  myPlan: ShieldCheck,
  myCare: HeartPulse,
  myZerozuz: Video,
  ThirdParty: Share2,
  IdCard,
  Claims: ReceiptText,
  Benefits: ShieldCheck,
  ...named(HandCoins, 'PlanSpending', 'Accumulators', 'Deductibles'),
  FindCare: Search,
  CareTeam: UsersRound,
  ...named(MessageSquare, 'Messages', 'MessageCenter'),
  Payments: CreditCard,
  ...named(Folder, 'Documents', 'DocumentsAndForms'),
  Pharmacy: Pill,
  ...named(Gift, 'Rewards', 'RewardsCenter', 'DiscountPrograms'),
  ...named(CircleQuestionMark, 'Support', 'SupportScreen'),
  MyAccount: UserRound,
  MyHealth: HeartPulse,
  Authorizations: FileCheck,
  Appeals: FilePen,
  // The status of a claim or a request
  ...named(CircleCheck, 'statusProcessed', 'statusClosed', 'statusApproved'),
  ...named(CircleX, 'statusDenied', 'statusVoided'),
  ...named(Clock, 'open24Hours', 'statusPending', 'statusInprocess', 'statusOpened', 'statusOpen'),
  statusPartial: CircleDashed,
  statusReversed: Undo2,
};
