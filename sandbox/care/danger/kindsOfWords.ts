import { rowsOf } from '../../table';

/**
 * Words that mean the same if somebody is in danger, in both languages and without accents. A star stands for any
 * ending. Signs of danger refer to these kinds, so a new word works for all of them.
 */
export const kindsOfWords: readonly (readonly [kind: string, words: readonly string[]])[] = rowsOf(`
  NOT | no not cant cannot dont doesnt didnt wont wouldnt couldnt isnt arent wasnt hasnt havent aint never stop stops stopped quit without unable hardly barely lost nothing neither | nunca sin dejo dejaron tampoco apenas ni
  WISH | want wants wanted wanna wish wishes rather better prefer ready hope hoping deserve deserves thinking think thought going gonna planning feel | quiero quiere quisiera quieren ganas prefiero ojala mejor deseo desea merezco pienso piensa pensando voy va
  I_WILL | | quiero voy pienso pensando ganas prefiero deseo deberia quisiera
  SUDDEN | sudden suddenly instantly nowhere just | repente subito subita repentino repentina golpe pronto
  SEVERE | severe severely terrible terribly unbearable worst excruciating horrible extreme extremely awful intense agony bad badly screaming | insoportable fuerte fuertes fuertisimo horrible terrible peor severo severa intenso intensa muchisimo gritando grave

  CHILD | baby babys babies infant newborn toddler toddlers kid kids child childs children son sons daughter daughters grandson granddaughter nephew niece boy girl 1yo 2yo 3yo 4yo 5yo 6yo preschooler teen teenager stepson stepdaughter bb | bebe bebes bebito nino nina ninos ninas hijo hija hijos hijas hijito hijita nieto nieta sobrino sobrina chamaco criatura recien chiquito chiquita escuincle muchachito muchachita bb
  PERSON | he she him her hes shes they somebody someone husband husbands wife wifes mom moms mother dad dads father grandma grandmas grandpa grandpas grandmother grandfather friend friends brother sister boyfriend girlfriend roommate partner neighbor uncle aunt cousin man woman guy people baby babys infant newborn toddler kid kids child children son daughter grandson granddaughter bf gf hubby bb | esposo esposa marido mujer mama papa madre padre abuelo abuela abuelito abuelita suegro suegra hermano hermana amigo amiga novio novia vecino vecina pareja tio tia primo prima hombre alguien gente senor senora bebe nino nina ninos hijo hija nieto nieta ella bb
  AGGRESSOR | ex he she him hes shes they someone somebody husband wife boyfriend girlfriend partner father dad mother mom stepdad stepfather stepmom uncle brother boss coworker neighbor caregiver aide nurse teacher coach man men guy guys son roommate grandson stepson pimp landlord stranger bf gf hubby | esposo marido esposa novio novia pareja padre papa padrastro madre mama tio hermano jefe vecino cuidador cuidadora hombre hombres tipo hijo alguien primo yerno suegro cunado nieto padrino desconocido viejo

  BREATH | breath* breth* inhale inhaling air airway oxygen | respir* aire aliento oxigeno
  HARD | hard trouble troubles difficult difficulty short shortness struggling struggles struggle heavy shallow weird funny strange noisy fast noise noises grunting grunts rattling panting pants | dificil dificultad dificultades cuesta falta faltan faltando batalla corta agitada agitado raro rara entrecortada ruido ruidos quejido quejidos silba silbido ruidito
  CHOKE | chok* suffocat* gasping gasps smother* strangl* drown* | ahog* asfixi* atragant* estrangul* atoro atorado
  HEART | heart hart hearth | corazon
  CHEST | chest chests breastbone sternum heart ribs | pecho torax corazon esternon
  PAIN | pain pains painful hurt hurts hurting ache aches aching tight tightness pressure crushing squeezing squeezed stabbing sharp heavy heaviness clutching clutches grabbing holding elephant cramps cramping cramp agony sore gripping | dolor dolores duele duelen dolia doliendo presion aprieta apretado oprime opresion punzada punzadas pesa pesadez ardor arde colico colicos calambres agarra agarrandose agarro
  FACE | face mouth smile cheek eyelid | cara boca rostro sonrisa cachete parpado
  DROOP | droop* crooked lopsided twisted sagging sags slanted uneven drooling drops | chueca chueco torcida torcido torcio caida caido lado desviada cae cuelga
  SLUR | slur* mumbl* gibberish garbled jumbled | balbuce* traba trabada arrastra arrastrando enreda
  NUMB | numb numbness paralyzed paralysis weak weakness limp dead tingling heavy | entumecid* adormecid* dormido dormida paralizad* paralisis debil debilidad muerto muerta flojo hormigueo durmio durmieron
  STRENGTH | strength power control | fuerza fuerzas control
  ARM | arm arms half side | brazo brazos lado mitad
  ODD_FEELING | numb tingl* weird funny strange odd off asleep | raro rara extrano entumecid* adormecid* dormido hormigue*
  LIMB | arm arms leg legs side half hand foot finger fingers toe toes thumb | brazo brazos pierna piernas lado mitad mano pie cuerpo dedo dedos
  MOVE | move moving moved lift lifting raise stand walk walking up kick kicked kicking kicks feel | mover moverse mueve mueven movido levantar levantarse levanta parar pararse caminar sentir siento patea pateado
  FAINTED | unconscious* unrespons* faint* collaps* blackout coma lifeless floppy convuls* electrocut* amputat* hypotherm* anaphyla* slumped limp keeled | inconscien* desmay* desplom* desvanec* colapso flacid* electrocut* amput* desangr* hipoterm* anafila* tirado tirada
  LIMP | limp listless lethargic | aguado aguada aguadito aguadita guango guanga flojito flojita decaido decaida
  WAKE | wake waking woke awake respond responding responds responsive react reacting revive answer answering | despierta despertar desperto despierte reacciona reaccionar responde responder contesta contestan oye oir escucha
  BLUE | blue bluish purple gray grey ashen | azul azules azulado morado morada morados moradas gris cianotico
  TURN | turning turned turns turn going went lips lip fingernails skin face | labios labio cara piel unas puso poniendo pone esta
  SHAKE | shaking shakes shake trembling twitching jerking tremors shaky | temblando tiembla temblores sacude sacudiendo sacudidas tiemblo
  ALL_OVER | uncontrollably violently over body nonstop everywhere | cuerpo todo toda descontrolado partes
  EYES | eye eyes sight vision | ojo ojos vista vision
  SEE | see seeing sight vision blind vision | ver veo ve vista vision ciego ciega
  ROLL | roll* back white | volte* blanco atras
  ABILITY | swallow speak talk walk stand wake respond move answer focus | tragar pasar saliva hablar caminar pararse levantarse despertar responde responder contesta contestar mover
  FEVER | fever feverish temperature temp | fiebre calentura temperatura
  CONFUSED | confused confusion disoriented delirious delirium hallucinat* nonsense gibberish incoherent recognize | confundido confundida desorientad* delir* alucin* incoherencias incoherente reconoce conoce confusion aturdid* atarantad*

  BLEED | bleed* bled hemorrhag* gushing spurting squirting | sangra sangran sangrando sangrado sangro sangrar desangr*
  SPOTTING | spotting | manchando manchado goteo
  BLOOD | blood bloody | sangre
  OUT | vomit* throwing threw throws puk* cough* spit* pee peeing urine stool stools poop squirting spurting gushing pouring dripping everywhere lots lot losing lost much pool mouth ears coming soaked toilet urine | vomit* devolv* tos tosi* tose escup* orina orino orinando heces popo boca oido sale salio saliendo mucha chorro chorros perdiendo perdio perdido bano
  STOOL | stool stools poop feces toilet | popo heces excremento caca
  BLACK | black tarry | negro negra negras
  SOAK | soaking soaked soaks filling heavily | empapada empapando empapo llena lleno
  PAD | pad pads towel towels sheets bandage | toalla toallas sabana sabanas venda

  SWALLOWED | swallowed swallow ate eaten drank drunk drink drinks drinking ingested gulped licked bit chewed inhaled sniffed took taken mouth nose inject* snorted smoked chugged huffed sniffed smelled downed | trago trague tragado trago tragaron comio comieron comi bebio bebi bebieron tomo tome tomaron tomado ingirio chupo mordio inhalo metio boca nariz inyect* fumo olio inhale chupo
  POISON | poison* bleach detergent pod pods cleaner drano ammonia antifreeze magnet magnets battery batteries coin coins marble gasoline gas kerosene fluid paint thinner turpentine pesticide insecticide herbicide fertilizer mushroom mushrooms berries lye acid chemical chemicals bleech remover polish sanitizer perfume mothballs nicotine vape mercury toxic cyanide glass nail screw needle opener toilet pesticide fuel raid clorox lysol fabuloso windex ajax pinesol ammonia thinner | veneno* cloro lejia detergente raticida limpiador desinfectante amoniaco anticongelante iman imanes pila pilas bateria moneda monedas canica gasolina queroseno petroleo pintura solvente insecticida pesticida herbicida hongo hongos acido sosa quimico quimicos quitaesmalte acetona perfume naftalina toxico vidrio clavo tornillo aguja alfiler suavizante jabon raid clorox fabuloso pinol suavitel plomo thinner tiner
  PILLS | pill pills tablet tablets capsule capsules medicine medicines medication medications meds med tylenol acetaminophen aspirin ibuprofen advil benadryl insulin xanax valium ambien oxycodone percocet opioid opioids fentanyl heroin cocaine meth drugs vitamins gummies iron dose doses edible edibles antidepress* antibiotic* antihist* anticoag* painkiller painkillers opiate opiates narcotics melatonin adderall ritalin zoloft prozac lexapro seroquel trazodone gabapentin tramadol hydrocodone codeine morphine methadone suboxone warfarin coumadin eliquis metformin lisinopril metoprolol digoxin lithium klonopin ativan clonazepam lorazepam diazepam alprazolam weed thc syrup zolpidem percs norcos xanies molly nyquil | pastilla pastillas pildora pildoras tableta tabletas capsula capsulas medicina medicinas medicamento medicamentos paracetamol aspirina aspirinas ibuprofeno insulina dosis droga drogas vitaminas jarabe fentanilo heroina cocaina calmantes antidepres* antibiotic* anticoagulante anticoagulantes analgesicos morfina metadona metformina losartan enalapril mariguana marihuana gomitas tafil rivotril clonazepan diclofenaco naproxeno tempra mejoral
  MEDICINE | medicine medicines medication medications meds med pills inhaler inhalers insulin nebulizer epipen antibiotic antibiotics antidepressant antidepressants chemo dialysis oxygen nitroglycerin | medicina medicinas medicamento medicamentos pastillas inhalador insulina nebulizador antibiotico antibioticos antidepresivo antidepresivos quimio quimioterapia dialisis oxigeno nitroglicerina
  VITAL | insulin inhaler epipen chemo dialysis oxygen transplant seizure heart | insulina inhalador quimio quimioterapia dialisis oxigeno trasplante convulsiones corazon
  WORKS | work works working worked help helps helping helped doing | funciona funcionan funcionando sirve sirven efecto ayuda ayudan quita
  SKIPPED | skip skipping skipped ration rationing rationed missed missing halves stretching | salte saltando salteando racionando falte dejando
  WITHHELD | denied denying refused rejected | negaron niegan rechazaron
  AFFORD | afford | alcanza
  MONEY | money cash | dinero plata
  EMPTY | empty low out | vacio vacia bajo acabo
  PRESSURE | pressure bp | presion
  TODAY | today tonight again | hoy ahorita
  ATTACK | stroke strokes seizure seizures overdosed overdose | infarto derrame convulsion convulsiones sobredosis
  INSULIN | insulin units | insulina unidades
  DOSED | gave gives given give injected inject shot took taken pumped | puse puso pusieron aplique aplico inyecte inyecto di dio dieron
  SOMEBODYS | moms mothers dads fathers grandmas grandpas husbands wifes brothers sisters friends sons daughters roommates somebodys someones dogs cats
  TOO_MUCH | many much all whole entire bottle handful bunch lot double twice extra wrong accident accidentally everything box empty mistake mistakenly ton tons load loads dozens | demasiad* muchas muchos todas todos frasco bote botella caja doble punado monton equivocada equivocado equivoque error accidente vacio equivocadas equivocado chingo bola mucho mucha tantas tantos bastantes
  GOT_INTO | into got found opened grabbed hold playing | agarro encontro abrio saco
  SNORE | snoring snores gurgling | roncando ronca
  DRUGS | heroin fentanyl needle syringe opioids drugs drunk alcohol vodka | heroina fentanilo jeringa aguja droga drogas borracho borracha alcohol
  DRUNK | drunk wasted high | borracho tomado drogado
  MIXED | mixed mixing | mezcle mezclo mezclado
  ALCOHOL | alcohol vodka whiskey tequila wine beer beers booze | alcohol vodka tequila cerveza cervezas vino ron mezcal

  THROAT | throat tongue lips lip airway face neck | garganta lengua labios labio cara cuello
  SWELL | swell* swollen swole closing closed closes bigger puff* | hincha* hinchando inflama* inflamando cierra cerrando cerro cerrada
  ALLERGIC | allergic allergy hives | alergica alergico alergia ronchas urticaria
  STUNG | stung sting bee bees wasp hornet | pico picadura picaron abeja abejas avispa avispas
  SNAKE | snake snakes snakebite rattlesnake viper cobra scorpion | vibora viboras serpiente culebra alacran escorpion cascabel
  BITTEN | bit bite bites bitten attacked mauled tore | mordio mordida mordieron mordedura ataco

  FELL | fell fallen tripped slipped rolled rolls dropped | cayo cai caer caido caida resbalo resbale tropezo rodo
  FROM | stairs ladder roof floor bed shower bathtub tree window down off head hip back neck hard lake car horse moto porch | escalera escaleras techo piso cama regadera banera bano arbol ventana cabeza cadera espalda cuello moto caballo azotea
  PART | back knee knees shoulder shoulders ankle elbow hip hips foot feet ear ears nose tooth teeth gum gums skin belly | espalda rodilla rodillas hombro hombros tobillo codo cadera pie pies oido oidos nariz diente dientes muela muelas encia piel
  HEAD | head skull | cabeza craneo
  HIT | hit hits bang* bumped struck smashed knocked injury injured cracked | golpe golpeo golpee golpeado pego pegue pegado abrio descalabro
  BONE | bone bones | hueso huesos
  STICKING | sticking poking through showing exposed out see | ve salido afuera expuesto asoma fuera salio
  BENT | wrong bent backwards twisted dislocated | torcida torcido doblada doblado chueca chueco zafado
  CRASH | crash crashed wreck wrecked accident collision rollover flipped overturned | choque chocamos choco chocaron accidente atropell* volcamos volco volteo volteamos estrellamos estrello
  CAR | car truck bus van motorcycle bike vehicle train road highway | carro coche auto camion camioneta moto bicicleta tren carretera
  BURN | burn burns burned burnt burning scalded blister blistered blisters blistering | quemo queme quemado quemada quemadura quemaron ampollas
  HOT | boiling scalding oil steam stove grease fire chemical electric | hirviendo aceite vapor estufa fuego acido electrico caliente
  FIRE | fire flames smoke | fuego incendio llamas humo
  HOUSE | house home kitchen apartment building room inhaled | casa cocina apartamento departamento edificio cuarto inhalo
  SHOCK | shock shocked electrocuted lightning wire outlet zapped shocks | descarga toque corriente rayo cable enchufe
  POWER | electric electrical live struck touched outlet lightning power line cable | corriente electrica electrico luz toco
  WATER | pool underwater lake bathtub tub river pond | alberca piscina lago tina banera rio agua
  PULLED | pulled found face under went | sacamos sacaron saque encontre encontramos cayo
  SUGAR | sugar glucose diabetic bg | azucar glucosa diabetico diabetica
  DIABETIC | insulin diabetic diabetes sugar glucose bg | insulina diabetico diabetica diabetes azucar glucosa
  UNWELL | shaking shaky trembling sweating sweaty dizzy confused blurry blurred vomiting throwing faint drowsy thirsty | tiemblo temblando tiembla sudando suda mareado mareada confundido confundida borroso vomitando somnoliento vomito sed
  METER | says reads reading shows meter | marca dice medidor glucometro sale
  OFF_SCALE | hi lo error | hi lo
  FRUITY | fruity acetone | frutas acetona afrutado
  LOW | low dropped drop crashing dropping | baja bajo bajisima
  BELLY | stomach belly abdomen abdominal tummy | estomago panza barriga vientre abdomen abdominal
  STIFF | stiff rigid hard | rigido rigida tieso tiesa dura duro
  TESTICLE | testicle testicles testicular scrotum | testiculo testiculos escroto
  GAS | gas monoxide propane | gas monoxido
  SMELL | smell smells leak leaking alarm detector | huele olor fuga alarma escape

  PREGNANT | pregnant pregnancy trimester weeks expecting postpartum birth preg preggo wks | embarazada embarazo semanas meses trimestre parto
  BROKE | broke burst ruptured | rompio rompieron revento reventaron
  LABOR | contraction* crowning preterm premature prematurely | contraccion* prematur*
  COMING | coming out delivering | viene naciendo nacer saliendo
  INFANT | newborn infant weeks week days month months wk wks | recien semanas semana dias mes meses
  FEEDING | eat eating nurse nursing drink drinking feed feeding cry crying eaten nursed fed | come comer mama mamar llora llorar comido tomado mamado
  PEE | pee peed peeing wet diaper diapers | orina orinado pipi panal panales

  KILL | kill kills killing killed murder strangle | matar mata matarla matarlo asesinar
  HARM | kill killing kills hurt hurting hurts harm harming harms cut cuts cutting shoot shooting hang hanging stab poison starve | matar lastimar cortar dano ahorcar colgar aventar envenenar disparar balear ahogar
  SELF | myself himself herself themselves themself yourself self | misma mismo
  HARM_SELF | suicid* unaliv* noose rope blade razor | matarme matarse suicid* lastimarme lastimarse cortarme cortarse ahorcarme ahorcarse ahorco colgarme colgarse tirarme tirarse aventarme aventarse envenenarme dispararme dispararse soga
  ROPE | rope cord belt | cuerda mecate cinturon
  WRIST | wrist wrists arms veins thighs | muneca munecas brazos venas
  CUT | cut cuts cutting slit slashed chopped severed sliced | corto corta corte cortando corte rebane rebano mocho cortaron cortado cortada
  DIE | die dead dying death | morir morirme morirse muerto muerta muerte
  TO_DIE | die dies dying kill kills | morir morirme morirse muero matan
  LIFE | life living alive live exist existing existence | vida vivir vivo viva existir vivirla viviendo
  END | end ending take taking finish | acabar terminar quitar quitarme quitarse acabo
  POINT | point reason purpose sense meaning worth use | sentido razon caso pena objeto
  EVERYTHING | all everything things nothing | todo nada
  BE | be stay | estar seguir
  HERE | here alive around | aqui
  ANYMORE | anymore longer more take cope continue handle | mas aguanto soporto
  TIRED | tired sick done hate exhausted | cansado cansada harto harta odio canse canso
  DESPAIRS | depressed desperate hopeless worthless suicidal overwhelmed | deprimid* desesperad* desesperacion
  HOPELESS | hopeless hopelessness worthless despair burden | desesperanza desesperanzado desahuciado inutil carga estorbo sobro
  BETTER_OFF | happier better easier relieved peace | mejor feliz felices tranquilos aliviados
  NO_MORE | gone dead died disappeared vanished | muerto muerta muriera desapareciera estuviera existiera
  GONE | disappear vanish | desaparecer
  FOREVER | forever earth never everyone | siempre
  WORLD | world earth | mundo tierra
  GOODBYE | goodbye goodbyes farewell | despedida adios despedirme despidio despidiendose
  GIVES_AWAY | gave giving given | regale regalo regalando
  DEAR | everything things stuff belongings dog cat | todo cosas perro gato
  LETTER | letter letters note notes message text texted | carta cartas nota mensaje mensajes
  JUMP | jump jumping standing edge ledge | tirar tirarme saltar brincar aventar parado parada orilla
  BRIDGE | bridge roof building window train tracks overpass cliff | puente techo azotea edificio ventana tren vias barranco
  VOICES | voices voice | voces voz
  TELL | telling tell hear hearing say | dicen digan diciendo oigo escucho
  OTHERS | people everyone kids baby children child son daughter husband wife boss coworker neighbor mom dad mother father someone somebody him her them | gente hijo hija hijos bebe nino ninos esposo esposa marido jefe vecino mama papa alguien todos

  BEATS | hit hits hitting beat beats beating punch* kicks kicked slap* push pushed pushes shoved shoves grabbed chok* strangl* attack* assault* hurt hurts hurting threaten* threw abuses follows followed following stalk* throws slammed slams pinned dragged drags spit spits burned burns screams yells pulls pulled tied | golpea golpeo patea pateo empuja empujo agrede agredio ataco amenaza amenazo lastima lastimo
  HITS | hits hitting slaps slapping punches punching beats beating kicks kicking shoves shoving chokes choking
  STRUCK | beat punched punching slapped kicked kicking strangled attacked jumped | golpeo golpearon golpeando pateo patearon agredio atacaron
  BEATS_ME | pega pego pegan golpea golpean maltrata maltratan maltrato patea empuja jalonea agrede agredio amenaza amenazo amenazan acosa acosan persigue persiguen encerro encierra | avienta aventando avento aventaron pegando golpeando
  AFRAID | afraid scared terrified fear frightened | miedo temo aterrada aterrado
  ABUSE | abuse abused abuser abusing abusive violence violent raped rape rapist molest* molested assaulted trafficked stalker stalking kidnapp* hostage beaten battered held captive | abuso abusa abusan abusaron maltrato violencia violento violaron violada violado violo violacion secuestr* acosador manosea* manoseo encerrada encerrado golpeada golpeado
  TOUCH | touches touched touching | toca toco tocan tocaba
  STRANGER | stranger strangers thief thieves burglar | desconocido desconocidos ladron ladrones ratero
  THREAT | threat threats threaten* intruder burglar robber prowler | amenazas amenaza amenazo intruso
  THREATENS_TO | said says swears told will gonna going | dice dijo jura
  BREAKS | breaking broke trying tried smashed punched | metieron metio entraron rompieron rompio tumbo
  DOOR | door wall window | puerta pared ventana
  LOCKED | locked locks locking trapped tied chained | encerro encerrada encerrado amarro amarrada
  LET | let lets lock locked locks trapped keeps | deja dejan encerro encerrada encerrado
  LEAVE | leave go out | salir ir irme
  WEAPON | gun guns gunman gunshot gunshots shooter knife knives weapon weapons pistol rifle shotgun armed machete bomb stabbed shooting bullet bat hammer | pistola pistolas arma armas armado armada armados cuchillo cuchillos navaja machete escopeta bomba disparo disparos dispar* balazo balazos baleado bala balas apunal* balacera bate martillo
  FIREARM | gun pistol rifle shotgun | pistola rifle escopeta
  SHOT | shot | tiro tiros balazo
  HANDS | hands hand | manos mano
  GRABS | grabbed grabs squeezed squeezes | agarro agarra apreto aprieta

  SPOTS | spots rash bruises | manch* ronchas sarpullido
  PURPLE | purple blue bruise | morad*
  LIGHT | light lights | luz luces
  HEAT | sun sunny heat heatstroke sauna hot desert roofing | sol calor solazo asoleado asoleada insolacion insolado insolada temazcal
  SICK | dizzy vomiting throwing headache headaches earache earaches stomachache stomachaches sick nauseous | mareado mareados mareada mareadas vomita vomitando vomito vomitos
  WE_ALL | us everybody everyone both whole | todos todas
  ODD | fat itchy itches itching tingly tingling numb thick | pica picazon hormiguean gruesa
  WOUND | wound incision stitches surgery cut popped | herida cirugia operacion puntos cortada
  OPENED | opened open split pus apart | abrio abierta abierto pus
  CLOT | clot clots | coagulo coagulos
  SINK | sink garage cabinet | fregadero lavadero
  KNOW | know knows recognize remember forgot | sabe conoce reconoce recuerda acuerda
  DAY | day year date | dia ano fecha
  WHERE | where who name | donde quien nombre
  DRIVE | driving drive steer crash | manejar estrellarme chocar
  INTO | into off tree wall traffic cliff | contra arbol muro barranco
  TAKE_AWAY | took takes hid smashed destroyed | quito quita escondio rompio
  PHONE | phone keys money passport papers | celular telefono llaves dinero papeles
  GET_IN | get getting come coming enter | entrar meterse
  RIBS | ribs nostrils belly chest | costillas nariz pecho pechito costillitas
  SUCK | sucking sucks caving flaring grunting flare flares visible | hunden hunde aletean quejido ven marcan mete meten sume sumen salta brinca
  ACTS | acting acts looks breathing staring stares | actua comporta mira respira esta
  BUGS | bugs spiders snakes people demons | bichos aranas viboras demonios
  STRANGE | weird strange funny drunk wrong off blank messed | raro rara extrano extrana borracho perdido perdida
  FOAM | foam foaming frothing drool drooling clammy | espuma espumando babea babeando
  RACES | racing pounding palpitat* fluttering irregular skipping jumping slow | aceler* palpitac* taquicardia brinca saltos
  LOSING | losing lost miscarry* | perdiendo perdi aborta*
  PULSE | pulse heartbeat | pulso latido latidos
  BLURRED | blurry blurred blur | borroso borrosa nublada nublado
  SAW | saw grinder mower axe blender | sierra pulidora podadora hacha licuadora
  COUGH | cough coughing wheeze wheezing | tos tose tosiendo
  SWEAT | sweat sweating sweats soaked shivering | suda sudando sudor tiembla
  COLD | cold clammy pale | frio fria palido palida
  DEEP | deep gash gaping artery tourniquet impaled | profunda profundo arteria torniquete
  STUCK | stuck stabbed through lodged | clavado clavada clavo atravesado atorada
  OBJECT | knife nail fork stick glass metal needle hook scissors | cuchillo clavo vidrio fierro palo aguja tijeras gancho
  NOBODY | nobody none noone | nadie
  MISS | miss notice care cares died | importa extrana extranaria importo
  CARE | care cares miss notice | importa importaria extrana extranaria
  FORCES | forces forced makes made rapes undress | obliga obligo forzo fuerza desviste
  HIDING | hiding hid escape escaped running | escondida escondido escondi escapar huyendo
  ATE | ate eaten eating swallowed chewed | comio comieron trago chupo
  GIVES_BIRTH | having delivering birth born | tener naciendo nacer parir
  ON_THE_WAY | car taxi home bathroom elevator road | carro taxi casa bano camino elevador
  DOUBLE | double half pupils | doble mitad pupilas
  HEAVEN | heaven cielo
  GOD | god lord jesus maker | dios diosito jesus
  SHAKE_BABY | shake shaking throw smother | sacudir aventar tirar
  SCARES | scared afraid scares | miedo
  DO | do doing might could | hacer haga pueda
  HELP | help save rescue | ayuda ayudenme ayudeme ayudame
  NOW | now hurry quick quickly fast immediately asap | ahora ya rapido urgente urge inmediato pronto
  ALARM | sos mayday | auxilio socorro
  NAMED | stroke strokes seizure seizures overdose overdosed od oded poisoned poisoning emergency ambulance aneurysm concussed sepsis meningitis paramedics | infarto derrame embolia convulsion convulsiones convulsionando convulsiona sobredosis emergencia urgencia ambulancia aneurisma intoxicado intoxicada intoxicacion
`).map(([kind = '', ...languages]) => [kind, languages.join(' ').split(' ').filter(Boolean)]);

/** People who ask about money, documents, appointments or the app mention an illness, but not an emergency. */
export const business =
  'expensive cheaper caro caros barato barata approv* authoriz* enroll* email emails cover* cost* price* pay pays payment* paying paid bill bills billed billing claim* copay* deduct* deni* refund* reimburs* premium* refill* prescription* referral* rehab* class classes appointment* schedul* cancel* autopay insurance insured plan plans card cards account* password* login app website online internet form forms discount* benefit* network* find finding search near nearest nearby specialist* test tests testing exam exams screening* vaccine* monitor* machine* supplies strips device* group records history statement* tax taxes english spanish interpreter agent representative person therapy therapist counseling prevention certificate program training kit college yearly annual disability phone phones page screen button ' +
  'aprob* aprueb* autoriz* inscri* correo incapacidad discapacidad telefono telefonos pantalla boton cubre* cubri* cubiert* cobertura cuanto cuantos costo costos costar precio* pagar pago pagos paga pagan recibo factura* cobr* reclam* copago* deducible* negaron negada negado rechaz* reembols* recetas receta surtir remision rehabilit* clase clases cita citas cancelar seguro seguros planes tarjeta* cuenta contrasena aplicacion pagina sistema descuento* beneficio* buscar busco encontrar cerca cercano cercana especialista* prueba pruebas examen examenes analisis vacuna* aparato* terapia* terapeuta grupo historial documento* ingles espanol interprete curso cursos certificado programa anual revision';

/** "How much is an ambulance ride?" asks for a price, "how much tylenol" doesn't. */
export const priceAsked = /\bhow much (is|are|was|were|does|do|did|for|would|will)\b/;

/** How long something has lasted: "for two weeks" isn't a sign of a pregnancy or a newborn. */
export const lasting =
  /\b(for|since|past|last|few|couple|several|hace|desde|por|durante|unas|unos|varias|varios)( (about|almost|over|the|a|of|last|past|few|couple|casi|como|mas|de|two|three|four|five|six|dos|tres|cuatro|cinco|seis|\d+)){0,3} (days?|weeks?|months?|dias?|semanas?|mes|meses)\b(?! (old|pregnant|along|de embarazo|de nacid))/g;

/** Something from so long ago isn't a danger now. */
export const longAgo =
  /\b(last year|years? ago|years? back|(in|since|from) (19|20)\d\d|ano pasado|hace (\w+ )?anos?|anos atras|(en|desde) (19|20)\d\d)\b/;
