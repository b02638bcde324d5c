const names = new Set<string>();

export const nameOperation = (name: string) => void names.add(name);

/** Every operation that is answered. */
export const operationNames = () => [...names].sort();
