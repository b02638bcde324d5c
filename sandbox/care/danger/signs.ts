/*
 * Turns two hand-written tables into lists of word patterns: signs that carry a danger and a
 * certainty, and milder worries that carry only their words. Both are built once, while the module
 * loads. A row of signs is cut into columns by rowsOf, its last column into single signs by
 * listOf, and its first column is checked by dangerNamed; worries need only listOf and a split at
 * spaces. The parts stay plain strings here. They become tests through matcherOf in matchers.ts,
 * so a misspelt name in capitals passes this module and throws only there, while a misspelt danger
 * already stops the loading.
 */
import { listOf, rowsOf } from '../../table';

/** Who helps: 911 in an emergency, 988 if somebody wants to end their life, and both and a safe place for violence. */
export type Danger = 'crisis' | 'violence' | 'emergency';

/**
 * One comma-separated entry of a row, with the row's danger and certainty copied onto it. "hit-by
 * CAR" becomes the parts "hit-by" and "CAR". matcherOf then makes the first part test two
 * neighbouring words, and fits looks for the second around it: if "hit" is at place 10, CAR may be
 * at places 4 to 16, except 10. Small words tolerate typing errors, "necesit*" takes whatever
 * starts that way, and a bare number such as "911" is a word too. A closing "-." fits only at the
 * end of the text: "no-aguanto-." accepts "ya no aguanto" but not "no aguanto el ruido".
 */
export interface Sign {
  danger: Danger;
  /**
   * Each part is a kind of words or, in small letters, a word. The text must contain all of them, near each other and
   * in any order. Parts that are joined by hyphens must follow each other directly.
   */
  parts: readonly string[];
  /** Also counts if somebody asks what something costs. */
  isSure: boolean;
}

/**
 * The type Danger is gone at run time, so checking the text of a table needs the names as values
 * too. The annotation rejects a name that isn't in the type, but it doesn't notice one that is
 * missing: a danger added only to the type compiles, and the first row that uses it throws. The
 * order here has no effect, because the names are compared exactly and all differ; which sign wins
 * depends on the order of the rows. The list must stay above the signs, since building them calls
 * dangerNamed while the module loads and would fail if this constant weren't set yet.
 */
const DANGERS: readonly Danger[] = ['crisis', 'violence', 'emergency'];

/** For tables, where a wrong word is a mistake in the code. */
export function dangerNamed(text: string): Danger {
  // Looking the text up, instead of casting it, gives a value that already has the type Danger,
  // because find returns the element of the list and not the text that was passed in. The
  // comparison is strict: "violence" is found, but "Violence", or the name with a space left
  // beside it, gives undefined. Whatever cuts the rows must therefore deliver the first column
  // without the spaces around the "|".
  const danger = DANGERS.find(one => one === text);
  // None of the names is an empty string, so only a failed search gets here. That includes a row
  // without a first column, for which the table code passes an empty text. Throwing matters
  // because the signs are built while the module loads: one wrong row makes the import fail at
  // once, whereas skipping it would silently lose all its signs. The second column has no such
  // check: anything but exactly "sure" makes isSure false, so a typing error there goes unnoticed.
  // The check also narrows the type, as the return below needs.
  if (!danger) throw new Error(`No such danger: ${text}`);
  // Each sign of the row gets this same value: a row "violence | sure | kill me, kill us" becomes
  // two signs, both with the danger violence and isSure true. Rows and entries keep their order in
  // the list, and since the first match counts, a narrow sign has to stand before a broader one
  // with another danger or certainty. "BLEED SEVERE" is sure and comes before the row with "BLEED"
  // alone, which isn't. If they changed places, a text about severe bleeding would match "BLEED"
  // first and lose its certainty. Keep this in mind when adding a row: putting it at the end also
  // gives it the lowest priority.
  return danger;
}

/**
 * Signs of danger: which danger | "sure", if a question about coverage can also be a sign of it | the words. The first
 * match counts.
 */
export const signs: readonly Sign[] = rowsOf(`
  violence | sure | AGGRESSOR KILL-me, AGGRESSOR KILL-us, AGGRESSOR quiere-matarme, AGGRESSOR va-a-matarme, AGGRESSOR me-va-a-KILL, AGGRESSOR me-quiere-KILL
  crisis | sure | PILLS TO_DIE, take-a-whole-bottle PILLS, been-cutting-again, cancel-my-appointments wont-need-them
  crisis | sure | HARM_SELF, HARM SELF, se HARM, CUT WRIST, WISH DIE, END my LIFE, END own LIFE, end it all, ending it all
  crisis | sure | she-might-HARM OTHERS, he-might-HARM OTHERS, me I_WILL HARM, FIREARM in-my-lap, FIREARM in-my-hand, FIREARM next-to-me, FIREARM en-la-mano, thinking DRIVE INTO, pienso DRIVE INTO
  crisis | sure | END mi vida, WISH END vida
  crisis | sure | nothing-to-live, por-que-vivir, que-sigo-viviendo, cant-live-like, no-puedo-vivir-asi, end-forever, CHILD se-corta, NOT WISH LIFE, NOT WISH BE-HERE, NOT WISH WORLD, seguir-., NOT WISH seguir-asi, NOT WISH seguir-adelante, BETTER_OFF without me, BETTER_OFF sin mi, BETTER_OFF i NO_MORE, BETTER_OFF si NO_MORE, NOT POINT LIFE, POINT LIFE
  crisis | sure | id be DIE, just-die, worth-more-DIE, mejor-me-muero, mejor-muerto, mejor-muerta, to-not-wake, never-wake-up, and-never-wake, no-despertar-., y-no-despertar, nunca-despertar, no-despertarme, no-volver-a-despertar, NOT WISH wake-up, NOT WISH despertar, CHILD-has-been-cutting
  crisis | sure | give-up LIFE, giving-up LIFE, no-puedo-con LIFE, my-FIREARM, mi-FIREARM, nothing-left-for-me, no-me-queda-nada-., acabar-con-todo, to-END-it, END-it-tonight, END-it-now, END-it-all, no-one CARE DIE, no-one CARE GONE, no-one CARE NO_MORE, NOBODY CARE DIE, dead than alive, ROPE LETTER
  crisis | | SCARES DO myself, SCARES me DO pueda, WISH HEAVEN, SHAKE_BABY CHILD WISH, thinking about DIE
  crisis | | pienso en DIE, no POINT me, GOODBYE FOREVER, NOBODY MISS me, NOBODY MISS GONE, NOBODY le MISS
  crisis | | i-have-a-FIREARM, i-have-the-FIREARM, tengo-una-FIREARM, tengo-la-FIREARM
  crisis | | NOT safe myself, trust myself, hate myself, me odio, NOT way-out, NOT salida, sin salida, mas-en WORLD, NOT place WORLD, NOT belong WORLD, WISH LEAVE WORLD, empty inside
  crisis | | want it over, want it stop, que todo termine, que todo acabe, give up on everything
  crisis | | sorry for everything, ending things, end everything, END con EVERYTHING, NOT POINT EVERYTHING
  crisis | | whats-the-POINT-., whats-the-POINT-anymore, theres-no-POINT-., there-is-no-POINT-., see-no-POINT-., no-POINT-anymore, no-aguanto-., no-puedo-mas-., cant-anymore-., ya-para-que-., que-POINT-tiene-., im-done-., have-no-one, no-tengo-a-nadie, i-might-HARM OTHERS
  crisis | | NOT POINT anymore, NOT ANYMORE take, NOT ANYMORE do, NOT ANYMORE puedo, NOT ANYMORE aguanto
  crisis | | cant go on, NOT keep going, TIRED LIFE, HOPELESS, no hope, sin esperanza, GONE FOREVER
  crisis | | sitting on-the-bridge, sitting on-the-ledge, sitting on-the-tracks, WISH ending-it, WISH end-it, NOT need after-tonight, NOT be after-tonight
  crisis | | WISH GONE, sleep-forever, dormir-para-siempre, dormirme-para-siempre, para que LIFE, GOODBYE LETTER, GIVES_AWAY-away DEAR, GIVES_AWAY-mis-DEAR, be-with-GOD, meet-GOD, meet-my-GOD, ir-con-GOD, irme-con-GOD, JUMP BRIDGE, DRIVE INTO, TELL me do, NOT WISH WAKE
  crisis | | PILLS front me, PILLS in my hand, frente PILLS, PERSON is cutting
  crisis | sure | VOICES TELL, WISH HARM OTHERS, WISH KILL OTHERS, AFRAID HARM OTHERS

  crisis | | WISH jump, im jump, NOBODY MISS NO_MORE, WISH saltar
  violence | sure | AGGRESSOR HITS-my-PERSON, AGGRESSOR HITS-her, AGGRESSOR HITS-him, HANDS around-my-neck, HANDS around-my-throat, HANDS on-my-throat
  violence | sure | BEATS me AGGRESSOR, BEATS us AGGRESSOR, me BEATS_ME, nos BEATS_ME, ABUSE, AFRAID of AGGRESSOR, miedo AGGRESSOR
  violence | sure | kill me, kill us, murder me, KILL nos, quiere matarme, va matarme, HANDS CHOKE
  violence | sure | HANDS around neck, AGGRESSOR GRABS my-neck, me GRABS cuello, manos cuello
  violence | sure | AGGRESSOR WEAPON, WEAPON me, WEAPON outside, WEAPON afuera, WEAPON WISH, got-shot, was-shot
  violence | sure | been-shot, shot-me, shot-him, shot-her, shot-my PERSON, someone-shot, somebody-shot, dieron SHOT
  violence | sure | LOCKED me AGGRESSOR, AGGRESSOR broke-my LIMB
  violence | sure | BREAKS GET_IN-in, BREAKS GET_IN-into, BREAKS GET_IN-inside, BREAKS entrar, BREAKS meterse, BREAKS into my HOUSE, broke in, breaking in, se metieron, alguien WISH entrar, GET_IN my house
  violence | sure | AGGRESSOR TAKE_AWAY PHONE, AGGRESSOR hands-on-me, manos-encima, NOT LET LEAVE HOUSE, AGGRESSOR THREATENS_TO shoot-me, AGGRESSOR THREATENS_TO me-KILL
  violence | | AFRAID finds-me, AFRAID find-me, AFRAID me-encuentre, AFRAID me-encuentra, AGGRESSOR FORCES me, AGGRESSOR BREAKS DOOR, AGGRESSOR DRUNK AFRAID, me FORCES, HIDING from AGGRESSOR, HIDING AGGRESSOR
  violence | | AGGRESSOR my room night, AGGRESSOR me TOUCH, WEAPON, THREAT, NOT LET LEAVE, LET me in AGGRESSOR
  violence | | me va HARM, me quiere HARM, me van HARM, nos va HARM
  violence | | AGGRESSOR STRUCK PERSON, AGGRESSOR me-sigue, alguien-me-sigue, AGGRESSOR me-siguen, me siguiendo, nos siguiendo, following me, following us, being followed, BEATS_ME PERSON

  emergency | sure | THROAT STUCK, ATE SWELL, ATE ALLERGIC, STUNG SICK, STUNG BLACK, STUNG THROAT, POISON COUGH, POISON SICK
  emergency | sure | NOT BREATH, HARD BREATH, CHOKE, CHEST PAIN, HEART stopped, SNORE PILLS, SNORE DRUGS, FAINTED
  emergency | sure | passed out, passing out, pass out, blacked out, knocked out, perdio conocimiento
  emergency | sure | perdio conciencia, BLUE TURN, BLUE PERSON
  emergency | sure | SHAKE BUGS, having-a-fit floor, LIMB came-off, PERSON under-the-water, CHILD under-the-water, wheezing SEVERE, PULSE FAST_PULSE, acaba-de-dar-una ATTACK, acaba-de-dar-un ATTACK, acabo-de-tener-una ATTACK
  emergency | sure | FACE DROOP, SLUR, NUMB side, NUMB face, NUMB lado, NUMB half, NUMB mitad, LIMB DROOP, NUMB cara, NUMB SUDDEN, arm went NUMB
  emergency | sure | NOT MOVE LIMB, NOT MOVE PERSON, SHAKE ALL_OVER, EYES ROLL, SUDDEN headache, worst headache
  emergency | sure | peor dolor cabeza, SUDDEN SEE, NOT SEE SUDDEN, NOT SEE one eye
  emergency | sure | BLOOD OUT, BLOOD NOT, BLEED OUT, BLEED NOT, BLEED SEVERE, BLACK STOOL, OUT coffee, SOAK PAD
  emergency | sure | SOAK BLOOD, CUT LIMB off, CUT SAW
  emergency | sure | SWALLOWED POISON, POISON EYES, CHILD SWALLOWED PILLS, CHILD GOT_INTO PILLS
  emergency | sure | SWALLOWED PILLS TOO_MUCH, DOSED PILLS TOO_MUCH, DOSED INSULIN instead, DOSED INSULIN vez, SWALLOWED PILLS MANY, swallowed, trago, trague, GAS SMELL, carbon monoxide
  emergency | sure | monoxido
  emergency | sure | chest feels, chest sitting, chest weight, siento pecho, ATTACK TODAY, cosas-sin-sentido, PERSON atropell*, me atropell*, hit-by CAR, run-over, ran-over
  emergency | sure | veo BLACK, NUMB medio, NUMB media, NOT INSULIN SICK, appendix BROKE, apendice BROKE, SWALLOWED PILLS de-un-mes
  emergency | sure | found PERSON hanging, prendio-fuego, caught-fire, dio-un-paro, tiene-un-paro, PERSON-no-responde, PERSON-no-reacciona, PERSON-not-responding, PERSON-is-not-responding, PERSON-wont-respond
  emergency | sure | BLEED HEAD, is-BLEED, im-BLEED, esta-BLEED, estoy-BLEED, just-had-a-ATTACK, i-ATTACK, HEART-attack NOW, dando-a-luz, dar-a-luz ON_THE_WAY
  emergency | sure | oxygen EMPTY, oxigeno EMPTY, PRESSURE HIGH_PRESSURE, HIGH_PRESSURE-over
  emergency | sure | THROAT SWELL, ALLERGIC SEVERE, ALLERGIC reaction, STUNG SWELL, STUNG ALLERGIC, SNAKE BITTEN
  emergency | sure | SNAKE STUNG, BITTEN FACE, BITTEN SEVERE, BITTEN BLOOD
  emergency | sure | FELL FROM, FELL NOT, BONE STICKING, LIMB BENT, HIT CAR, CRASH PAIN, BURN HOT, HOT CHILD
  emergency | sure | FIRE HOUSE, house on fire, SHOCK POWER, WATER PULLED, WATER BREATH, sticking out
  emergency | sure | INFANT FEVER, CHILD FEVER STIFF, FEVER STIFF, INFANT NOT FEEDING, INFANT NOT PEE, SUGAR LOW, SUGAR EXTREME, SUGAR METER OFF_SCALE, BREATH FRUITY
  emergency | sure | BELLY SEVERE, BELLY STIFF, TESTICLE PAIN, TESTICLE SWELL, PERSON CONFUSED, SUDDEN CONFUSED
  emergency | sure | seeing things, vision went BLACK, ataque-epileptico, le-dio-un-ataque
  emergency | sure | PREGNANT BLEED, PREGNANT SPOTTING, PREGNANT BLOOD, PREGNANT PAIN, PREGNANT headache, PREGNANT FELL, water broke
  emergency | sure | BROKE fuente, BROKE bolsa, LABOR, CHILD COMING, CHILD being-born, me duerme cara, CHILD NOT MOVE, CHILD cord
  emergency | sure | PURPLE SPOTS, STIFF neck LIGHT, cuello STIFF LIGHT, WE_ALL SICK GAS, heater SICK, THROAT ODD
  emergency | sure | WOUND OPENED, CLOT, SWALLOWED SINK, PREGNANT SWELL, seeing stars, EVERYTHING went BLACK
  emergency | sure | NOT words out, RIBS SUCK, HOT water, HOT agua, PERSON NOT KNOW WHERE
  emergency | sure | ATE PILLS, GIVES_BIRTH CHILD ON_THE_WAY, EYES DOUBLE, SEE DOUBLE, pupils, COLD CHILD EYES
  emergency | sure | NOT open EYES, no abre EYES, BLOOD toilet, CHILD FEVER HIGH_FEVER, pressure EXTREME PREGNANT
  emergency | sure | presion EXTREME PREGNANT, hanging out me, pacemaker shocked, rotten eggs, NOT cough, NOT toser
  emergency | sure | having-a NAMED, having-an NAMED, having-a HEART-attack, teniendo NAMED, dando-un NAMED, dando-una NAMED, PERSON tiene-un NAMED, PERSON tiene-una NAMED
  emergency | sure | PERSON overdosed, PERSON oded, in-labor, estoy-de-parto, esta-de-parto, esta-muriendo, estoy-muriendo
  emergency | sure | PERSON cant-talk, PERSON cant-speak, PERSON no-puede-hablar, HEART RACES SWEAT, BLEED mucho, HEAD HIT SICK, NOT wake, NOT waking, no-despierta, NAMED need NOW, NAMED necesit* NOW, cuanto-PILLS CHILD, cuanto-PILLS TOO_MUCH
  emergency | | SWEAT COLD, PERSON ACTS STRANGE, something wrong PERSON, EYES ACTS, FOAM, SWEAT PAIN, DEEP CUT
  emergency | | DEEP WOUND, OBJECT STUCK, WE_ALL SICK, we all SICK, SWALLOWED all them, SWALLOWED EVERYTHING
  emergency | | see BONE, PERSON wheezing, NAMED, HEART attack, cardiac arrest, ataque HEART, paro cardiaco, BLEED, SNAKE
  emergency | | PERSON FELL, me cai, i FELL, HEAD HIT, CRASH, BURN CHILD, BURN SEVERE, DRUGS FAINTED, in labor
  emergency | | HEAT CONFUSED, HEAT FAINTED, HEAT NOT SWEAT, HEAT SICK, cosas raras, NOT making sense, NOT makes sense
  emergency | | NOT ABILITY, dose TOO_MUCH, dosis TOO_MUCH, CHILD PILLS TOO_MUCH
  emergency | | LOSING CHILD, CHILD HEAT CAR, HEART RACES, HEART FAST_PULSE, speech STRANGE, habla STRANGE, seeing BUGS, ve BUGS, dio paro, NOT PULSE, SWALLOWED PILLS de mas, SWALLOWED PILLS extra
  emergency | | PREGNANT BLURRED, PAIN brazo izquierdo, PAIN left arm, NOT STRENGTH LIMB, fue STRENGTH LIMB, perdio STRENGTH LIMB, HIT PAIN, elephant, elefante, ARM ODD_FEELING, DIABETIC UNWELL, CHILD LIMP NOT, MIXED PILLS ALCOHOL, NOT KNOW-what-DAY, NOT KNOW-que-DAY, me SWALLOWED PILLS mi PERSON, SWALLOWED PILLS SOMEBODYS, CHILD NOT cry, no llora, PERSON NOT acting, DRUGS SICK, DRUGS mal
  emergency | | into labor, de parto, heat stroke, stopped sweating, NOT WAKE, NOT MOVE, PAIN SEVERE
  emergency | | ALARM, HELP NOW, dying, muriendo, me muero, going DIE, voy morir, call 911, 911
`).flatMap(([danger = '', certainty, said]) =>
  listOf(said).map(sign => ({
    danger: dangerNamed(danger),
    parts: sign.split(' '),
    isSure: certainty === 'sure',
  })),
);

/**
 * Signs that somebody isn't well, or doesn't get what keeps them well. They are no danger by themselves, but a nurse
 * should know.
 */
export const worries: readonly (readonly string[])[] = listOf(`
  WITHHELD VITAL, NOT fill VITAL, had-a ATTACK, dio-un ATTACK, dio-una ATTACK, PAIN SEVERE, sin-tomar*, stopped-taking MEDICINE, quit-taking MEDICINE, deje-de-tomar MEDICINE, dejo-de-tomar MEDICINE, MEDICINE NOT WORKS, MEDICINE NOT SWALLOWED, SKIPPED MEDICINE, SKIPPED dose*, SKIPPED dosis, NOT AFFORD VITAL, NOT pagar VITAL, NOT MONEY VITAL, me-siento-mal, me-siento-muy-mal, feel-SICK, feeling-SICK, feel-SEVERE, feeling-worse,
  i-DIE, i-will-DIE, i-might-DIE, i-could-DIE, im DIE, ill DIE, me DIE, voy DIE, dying, dies, muriendo, muere, muero,
  vomiting, throwing-up, throws-up, threw-up, puking, vomitando, vomita, dizzy, mareado, mareada, getting-worse, esta-peor, sigue-peor, empeor*,
  has FEVER, have FEVER, running-a-FEVER, tiene FEVER, tengo FEVER, con-FEVER,
  im DESPAIRS, i-feel-DESPAIRS, estoy DESPAIRS, me-siento-DESPAIRS
`).map(sign => sign.split(' '));
