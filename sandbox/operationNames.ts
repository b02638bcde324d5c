const names = new Set<string>();

export const nameOperation = (name: string) => void names.add(name);

/** The names of all operations with an answer. */
export const operationNames = () => [...names].sort();
