import { rowsOf } from '../table';
import { type Words, words } from '../words';

/** The languages that doctors and their staff speak, by code. */
export const languages: Readonly<Record<string, Words>> = Object.fromEntries(
  rowsOf(`
  ENG | English | Inglés
  SPA | Spanish | Español
  ARA | Arabic | Árabe
  CHI | Chinese | Chino
  CRE | Haitian Creole | Criollo haitiano
  FRE | French | Francés
  GUJ | Gujarati | Guyaratí
  HIN | Hindi | Hindi
  IBO | Igbo | Igbo
  KOR | Korean | Coreano
  POL | Polish | Polaco
  POR | Portuguese | Portugués
  RUS | Russian | Ruso
  TAG | Tagalog | Tagalo
  UKR | Ukrainian | Ucraniano
  VIE | Vietnamese | Vietnamita
  YOR | Yoruba | Yoruba
  ASL | Sign language | Lengua de señas
`).map(([code = '', en, es]) => [code, words(en, es)]),
);
