/*
 * Builds one table that turns a picture's name into an image source, once, when the module loads.
 * Several names can share a picture: named takes the picture first and then its names, and the
 * result is spread into the table. If a name occurs twice, the later entry wins. The value type
 * includes undefined, so code that looks up a name has to handle a missing picture.
 */
import type { ImageSourcePropType } from 'react-native';
import { named } from './named';

/**
 * The bundler resolves these paths at build time, so each require needs a literal string; a path
 * put together from a name at run time wouldn't work.
 */
const couple = require('../../assets/images/couple.png');
/**
 * The wide picture has its own file and serves two names, while the one above serves a single
 * name.
 */
const coupleWide = require('../../assets/images/coupleWide.png');
/**
 * Kept in a constant and listed under three names below.
 */
const walkers = require('../../assets/images/walkers.png');
const hills = require('../../assets/images/hills.png');

/** Pictures by name. For names that aren't in the table, nothing is shown. */
export const Images: Readonly<Record<string, ImageSourcePropType | undefined>> = {
  ElderlyFriendsToastingWithLemonade: couple,
  ...named(coupleWide, 'ElderlyFriendsToastingWithLemonadeLandscape', 'AgeInElderlyCoupleDashboard'),
  dentistAtDental: require('../../assets/images/dentist.png'),
  dentalWomanTakingAtPharamacy: require('../../assets/images/pharmacy.png'),
  careManageNurseImg: require('../../assets/images/nurse.png'),
  ...named(walkers, 'fitness', 'orvRewardsMedicare', 'orvRewardsMedicarePeopleRunning'),
  registrationMember: require('../../assets/images/member.png'),
  registrationDelegateMember: require('../../assets/images/members.png'),
  ...named(hills, 'BackgroundImage', 'clpHeaderHero', 'messageInABottle'),
  zerozuzMedicalCenter: require('../../assets/images/center.png'),
  ...named(require('../../assets/images/card.png'), 'idCardLandscape', 'IDCardtap'),
  idCard: require('../../assets/images/cardTurned.png'),
  avatarImage: require('../../assets/images/avatar.png'),
  ...named(require('../../assets/images/partner.png'), 'Ardevo', 'ardevoImage', 'ThirdPartyZerozuz'),
  VaskaVirtualCareLogo: require('../../assets/images/virtualCare.png'),
  MeQuilibrium: require('../../assets/images/wellbeing.png'),
  PrimeLogo: require('../../assets/images/medicine.png'),
  ...named(require('../../assets/images/wallet.png'), 'appleWallet', 'googleWallet'),
  chatBotLogo: require('../../assets/images/assistant.png'),
  planBenefitsThumbnail: require('../../assets/images/filmSavings.png'),
  planCostsThumbnail: require('../../assets/images/filmCosts.png'),
  onBoardingThumbnail: require('../../assets/images/filmWelcome.png'),
  open24Hours: require('../../assets/images/clock.png'),
  thumbUp: require('../../assets/images/thumbUp.png'),
  thumbDown: require('../../assets/images/thumbDown.png'),
  AnaNew: require('../../assets/images/portraitA.png'),
  LeoNew: require('../../assets/images/portraitB.png'),
  RuthNew: require('../../assets/images/portraitC.png'),
};
