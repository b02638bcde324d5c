/** The programs of providers, each under its key: "…ProgramTitle", "…ProgramDescription", "…ProgramSubDescription", "…Link". */
export type ProviderProgramTexts = Readonly<Record<string, string | undefined>>;
