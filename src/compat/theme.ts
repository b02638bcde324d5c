/*
 * Builds two design tables, one of colour roles and one of container styles, and exports the parts
 * of each under separate names.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/themes/colors';
import { designTable } from '@/themes/designTable';

const roles = designTable({
  primary: colors.blue,
  secondary: colors.black,
  primaryAlt: colors.darkViolet,
  iconSecondary: colors.brightGrey,
});

const styles = designTable(
  StyleSheet.create({
    mainContainer: { flex: 1, backgroundColor: colors.backgroundPrimary },
    spinnerMainContainer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    viewBody: { flex: 1, padding: 20 },
    screen: { flex: 1, backgroundColor: colors.backgroundPrimary },
  }),
);

/**
 * A table and its apply function come from the same `designTable` call: `applyTheme` belongs to
 * `theme`, `applyStyles` to `applicationStyles`.
 */
export const theme = roles.table;
export const applyTheme = roles.apply;
export const applicationStyles = styles.table;
export const applyStyles = styles.apply;
