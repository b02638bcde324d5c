import { createContext } from 'react';
import type { Role } from 'react-native';

/** The role of a row that leads somewhere. Below a field that suggests them, rows are its options. */
export const RowRole = createContext<Role>('link');
