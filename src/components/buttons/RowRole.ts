import { createContext } from 'react';
import type { Role } from 'react-native';

/** What a row that leads somewhere is to a screen reader. Under a field that suggests them, rows are its options. */
export const RowRole = createContext<Role>('link');
