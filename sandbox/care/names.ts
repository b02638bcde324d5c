/*
 * Makes up people from a table of origins, each with its own languages, first names, family names
 * and skin tones. `personAt` works out positions in these lists from an index alone and keeps no
 * state, so calls can come in any order. Adding an origin or a name changes who stands behind
 * existing indexes.
 */
import { listOf, pick, rowsOf } from '../table';

interface Origin {
  languages: readonly string[];
  women: readonly string[];
  men: readonly string[];
  /**
   * There are 11 of these for 8 first names of each gender. The lists run out of step, so a family
   * name comes back with another first name.
   */
  families: readonly string[];
  /** Skin tones for their pictures, from light to dark. */
  tones: readonly string[];
}

/** Languages other than English | women | men | families | tones. */
const origins: readonly Origin[] = rowsOf(`
  | Alice, Grace, Hannah, Laura, Emily, Claire, Ellen, Judith | Peter, Daniel, Thomas, Henry, Martin, Paul, Walter, Simon | Whitlock, Barrow, Ashby, Fenwick, Harland, Pruitt, Marlow, Ellery, Thorne, Kirby, Walden | 0, 3
  SPA | Lucía, Marisol, Elena, Carmen, Pilar, Inés, Rosa, Beatriz | Javier, Mateo, Andrés, Rafael, Diego, Tomás, Ramón, Emilio | Ortega, Villanueva, Peña, Salcedo, Montoya, Cárdenas, Rosales, Ibarra, Quintero, Nájera, Del Valle | 1, 2
  CHI | Mei, Lian, Xiu, Jing, Hua, Yan, Ling, Qing | Wei, Jian, Bo, Chen, Ming, Tao, Hao, Jun | Zhao, Liang, Huang, Shen, Tang, Luo, Feng, Cao, Deng, Xie, Pan | 0, 1
  VIE | Linh, Mai, Thu, Lan, Hoa, Trang, Kim, Ngoc | Minh, Quan, Duc, Tuan, Long, Hieu, Khanh, Bao | Nguyen, Tran, Pham, Bui, Dang, Ngo, Duong, Vo, Truong, Ho, Vu | 1
  HIN, GUJ | Anjali, Priya, Meera, Kavita, Sunita, Neha, Asha, Leela | Arjun, Rohan, Vikram, Sanjay, Anil, Deepak, Kiran, Nikhil | Mehta, Iyer, Banerjee, Chaudhary, Desai, Kulkarni, Nair, Joshi, Rao, Bhatt, Menon | 2, 3
  IBO, YOR | Amara, Ngozi, Folake, Chioma, Ifeoma, Adaeze, Yetunde, Zainab | Chidi, Emeka, Tunde, Obinna, Kelechi, Segun, Ikenna, Babatunde | Eze, Adeyemi, Nwosu, Balogun, Okonkwo, Abiola, Onyeka, Afolabi, Uche, Adebayo, Obi | 3, 4
  CRE, FRE | Marie, Nadège, Simone, Régine, Yolande, Mireille, Fabiola, Colette | Jean, Réginald, Lucien, Wilner, Frantz, Marcel, Étienne, Pascal | Baptiste, Toussaint, Desrosiers, Laguerre, Etienne, Dorval, Jolicoeur, Beauvais, Lafleur, Saintil, Charlot | 3, 4
  POL | Agnieszka, Magda, Ewa, Joanna, Zofia, Halina, Kasia, Renata | Marek, Piotr, Jacek, Tomasz, Adam, Witold, Leszek, Stefan | Kowal, Zielinski, Wrona, Mazur, Sikora, Dudek, Baran, Pawlak, Gorski, Czarnecki, Lis | 0
  ARA | Leila, Samira, Noor, Huda, Amal, Rania, Dalia, Yasmin | Karim, Omar, Sami, Tarek, Nabil, Hassan, Rami, Faisal | Haddad, Khoury, Mansour, Nasser, Saleh, Farah, Hamdan, Aziz, Bishara, Sabbagh, Darwish | 1, 2
  KOR | Jiwoo, Soyeon, Minji, Hana, Eunji, Yuna, Sora, Dahye | Minho, Jaewon, Sungmin, Hyun, Taeyang, Dongwook, Joon, Seojun | Kwon, Seo, Hwang, Moon, Baek, Yoon, Shin, Noh, Cho, Jeon, Ryu | 0, 1
  TAG | Luz, Divina, Corazon, Ligaya, Tala, Marites, Imelda, Jocelyn | Ramil, Efren, Rodel, Noel, Crisanto, Arnel, Danilo, Rey | Dimaculangan, Bautista, Manalo, Pangilinan, Salonga, Magsaysay, Lacson, Agbayani, Macaraeg, Dizon, Tolentino | 1, 2
  POR | Camila, Fernanda, Juliana, Larissa, Renata, Tatiana, Sofia, Paula | Thiago, Rodrigo, Gustavo, Leandro, Marcelo, Caio, Bruno, Vítor | Carvalho, Teixeira, Moreira, Nogueira, Sampaio, Barbosa, Guimarães, Pacheco, Leite, Azevedo, Coelho | 1, 3
  RUS, UKR | Olga, Irina, Natalia, Svetlana, Oksana, Galina, Vera, Larysa | Sergei, Dmytro, Andrei, Viktor, Pavlo, Mikhail, Yuri, Bohdan | Kravets, Sokolov, Melnyk, Orlov, Bondar, Zaitsev, Lysenko, Volkov, Hrytsenko, Belov, Tkach | 0
`).map(([languages, women, men, families, tones]) => ({
  languages: listOf(languages),
  women: listOf(women),
  men: listOf(men),
  families: listOf(families),
  tones: listOf(tones),
}));

/**
 * `personAt` makes most of these, but `people.ts` also writes some by hand.
 */
export interface Person {
  first: string;
  last: string;
  gender: 'F' | 'M';
  /**
   * Without English, which `carePerson` puts in front.
   */
  languages: readonly string[];
  /**
   * A position in the portrait's list of skins, from 0 to 4. Tone 0 also allows lighter hair.
   */
  tone: number;
}

/** Always returns the same person for an index. No two people have the same full name. */
export function personAt(index: number): Person {
  // Neighbouring indexes go through the 13 origins in order, and `turn` counts the finished
  // passes. Index 143 is the first origin again, in turn 11.
  const origin = pick(origins, index);
  const turn = Math.floor(index / origins.length);
  // Adding the turn makes women and men alternate within an origin too, even if the number of
  // origins were even.
  const isWoman = ((index % origins.length) + turn) % 2 === 0;
  // Moves the first names on by 3 whenever the families start over. Index 0 is Alice Whitlock;
  // index 143 has turn 11 and round 3, so it takes man 14 % 8 = 6 and family 0: Walter Whitlock.
  // Pairs stay different for 4 rounds, which is 13 × 44 = 572 indexes; the calls in `people.ts`
  // stay below 410.
  const round = 3 * Math.floor(turn / origin.families.length);
  return {
    first: pick(isWoman ? origin.women : origin.men, turn + round),
    last: pick(origin.families, turn),
    gender: isWoman ? 'F' : 'M',
    languages: origin.languages,
    tone: Number(pick(origin.tones, turn)),
  };
}
