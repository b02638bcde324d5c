import { listOf, rowsOf } from '../table';

/** Who helps: 911 for a body that fails, 988 for a life that somebody wants to end, both and a safe place for violence. */
export type Danger = 'crisis' | 'violence' | 'emergency';

export interface Sign {
  danger: Danger;
  /** Each is a kind of words, or in small letters a word itself. All have to be there, near each other. */
  parts: readonly string[];
  /** Holds also for somebody who asks what it costs. */
  isSure: boolean;
}

const DANGERS: readonly Danger[] = ['crisis', 'violence', 'emergency'];

/** For tables, where a wrong word is a mistake. */
export function dangerNamed(text: string): Danger {
  const danger = DANGERS.find(one => one === text);
  if (!danger) throw new Error(`No such danger: ${text}`);
  return danger;
}

/** What tells of danger. Where several do, the first counts. */
export const signs: readonly Sign[] = rowsOf(`
  crisis | sure | HARM_SELF, HARM SELF, se HARM, CUT WRIST, WISH DIE, END my LIFE, END own LIFE, end it all, END mi vida, WISH END vida
  crisis | sure | NOT WISH LIFE, NOT WISH HERE, better off without me, mejor sin mi, NOT POINT LIFE, POINT LIFE, dead than alive
  crisis | | NOBODY MISS me, NOBODY MISS GONE, NOBODY le MISS, NOT safe myself, trust myself, hate myself, me odio, no way out, sin salida, empty inside, want it over, want it stop, que todo termine, que todo acabe, give up on everything, sorry for everything, ending things, end everything, END con EVERYTHING, NOT POINT EVERYTHING, NOT POINT anymore, NOT ANYMORE take, NOT ANYMORE do, NOT ANYMORE puedo, NOT ANYMORE aguanto
  crisis | | cant go on, NOT keep going, TIRED LIFE, HOPELESS, no hope, sin esperanza, GONE FOREVER, WISH GONE, para que LIFE, GOODBYE LETTER, JUMP BRIDGE, DRIVE INTO, TELL me do,  NOT WISH WAKE, PILLS front me, PILLS in my hand, frente PILLS, PERSON is cutting
  crisis | sure | VOICES TELL, WISH HARM OTHERS, WISH KILL OTHERS, AFRAID HARM OTHERS

  violence | sure | BEATS me AGGRESSOR, me BEATS_ME, nos BEATS_ME, ABUSE, AFRAID of AGGRESSOR, miedo AGGRESSOR, kill me, kill us, murder me, KILL nos, quiere matarme, va matarme, HANDS CHOKE, HANDS around neck, manos cuello
  violence | sure | AGGRESSOR WEAPON, WEAPON me, WEAPON outside, WEAPON afuera, WEAPON WISH, got shot, was shot, been shot, shot me, shot him, shot her, someone shot, somebody shot, dieron SHOT
  violence | sure | BREAKS GET_IN, BREAKS into my HOUSE, alguien WISH entrar, GET_IN my house, AGGRESSOR TAKE_AWAY PHONE
  violence | | AGGRESSOR FORCES me, me FORCES, HIDING from AGGRESSOR, HIDING AGGRESSOR, AGGRESSOR my room night, AGGRESSOR me TOUCH, WEAPON, THREAT, NOT LET LEAVE, LET me in AGGRESSOR, following me, following us, being followed, BEATS_ME PERSON

  emergency | sure | NOT BREATH, HARD BREATH, CHOKE, CHEST PAIN, HEART stopped, SNORE PILLS, SNORE DRUGS, FAINTED, passed out, passing out, pass out, blacked out, knocked out, perdio conocimiento, perdio conciencia, BLUE TURN, BLUE PERSON
  emergency | sure | FACE DROOP, SLUR, NUMB side, NUMB face, NUMB lado, NUMB cara, NUMB SUDDEN, arm went NUMB, NOT MOVE LIMB, NOT MOVE PERSON, SHAKE ALL_OVER, EYES ROLL, SUDDEN headache, worst headache, peor dolor cabeza, SUDDEN SEE, NOT SEE SUDDEN, NOT SEE one eye
  emergency | sure | BLOOD OUT, BLOOD NOT, BLEED OUT, BLEED NOT, BLEED SEVERE, BLACK STOOL, OUT coffee, SOAK PAD, SOAK BLOOD, CUT LIMB off, CUT saw, corto sierra
  emergency | sure | SWALLOWED POISON, POISON EYES, CHILD SWALLOWED PILLS, CHILD GOT_INTO PILLS, SWALLOWED PILLS TOO_MUCH, SWALLOWED PILLS MANY, swallowed, trago, GAS SMELL, carbon monoxide, monoxido
  emergency | sure | THROAT SWELL, ALLERGIC SEVERE, ALLERGIC reaction, STUNG SWELL, STUNG ALLERGIC, SNAKE BITTEN, SNAKE STUNG, BITTEN FACE, BITTEN SEVERE, BITTEN BLOOD
  emergency | sure | FELL FROM, FELL NOT, BONE STICKING, LIMB BENT, HIT CAR, CRASH PAIN, BURN HOT, HOT CHILD, FIRE HOUSE, house on fire, SHOCK POWER, WATER PULLED, WATER BREATH, sticking out
  emergency | sure | INFANT FEVER, CHILD FEVER STIFF, FEVER STIFF, INFANT NOT FEEDING, SUGAR LOW, SUGAR EXTREME, BELLY SEVERE, BELLY STIFF, TESTICLE PAIN, TESTICLE SWELL, PERSON CONFUSED, SUDDEN CONFUSED, seeing things
  emergency | sure | PREGNANT BLEED, PREGNANT BLOOD, PREGNANT PAIN, PREGNANT headache, PREGNANT FELL, water broke, rompio fuente, rompio bolsa, LABOR, CHILD COMING, CHILD NOT MOVE, CHILD cord
  emergency | sure | PURPLE SPOTS, STIFF neck LIGHT, cuello STIFF LIGHT, WE_ALL SICK GAS, heater SICK, THROAT ODD, WOUND OPENED, CLOT, SWALLOWED SINK, PREGNANT SWELL, seeing stars, EVERYTHING went BLACK, NOT words out, RIBS SUCK, HOT water, HOT agua, PERSON NOT KNOW WHERE
  emergency | | PERSON ACTS STRANGE, something wrong PERSON, EYES ACTS, FOAM, SWEAT COLD, SWEAT PAIN, DEEP CUT, DEEP WOUND, OBJECT STUCK, WE_ALL SICK, we all SICK, SWALLOWED all them, SWALLOWED EVERYTHING, BONE, NAMED, HEART attack, cardiac arrest, ataque HEART, paro cardiaco, BLEED, SNAKE, PERSON FELL, me cai, i FELL, HEAD HIT, CRASH, HIT CAR, BURN CHILD, BURN SEVERE, DRUGS FAINTED, in labor, into labor, de parto, heat stroke, stopped sweating, NOT WAKE, NOT MOVE, PAIN SEVERE
  emergency | | ALARM, HELP NOW, dying, muriendo, me muero, going DIE, voy morir, call 911, 911
`).flatMap(([danger = '', certainty, said]) =>
  listOf(said).map(sign => ({
    danger: dangerNamed(danger),
    parts: sign.split(' '),
    isSure: certainty === 'sure',
  })),
);
