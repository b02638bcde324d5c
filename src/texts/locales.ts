/** Names that are the same in every language of the app, by table and key. */
const TABLES: Readonly<Record<string, readonly (readonly [key: string, value: string])[]>> = {
  languages: [
    ['en', 'English'],
    ['es', 'Español'],
  ],
  /** Shown to people for whom no other texts are loaded yet. */
  notLoaded: [
    ['en', 'We could not load the app in English. Please press “English” again in a moment.'],
    ['es', 'No pudimos cargar la aplicación en español. Vuelva a tocar “Español” en un momento.'],
  ],
};

interface LocaleOption {
  label: string;
  value: string;
}

type Texts = Readonly<Record<string, string>>;

/** The texts of a table by key, or as the options of a choice. For an unknown table, the result is empty. */
export function buildLocales(key: string): Texts;
export function buildLocales(key: string, asOptions: true): readonly LocaleOption[] | Record<string, never>;
export function buildLocales(key: string, asOptions = false): Texts | readonly LocaleOption[] {
  const rows = TABLES[key];
  if (!rows) return {};
  if (!asOptions) return Object.fromEntries(rows);
  return rows
    .filter(([name], place) => rows.findIndex(([other]) => other === name) === place)
    .map(([value, label]) => ({ label, value }));
}
