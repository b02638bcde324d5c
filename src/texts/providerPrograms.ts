/**
 * Texts about providers' programs. Each key is the program's key followed by "ProgramTitle", "ProgramDescription",
 * "ProgramSubDescription" or "Link".
 */
export type ProviderProgramTexts = Readonly<Record<string, string | undefined>>;
