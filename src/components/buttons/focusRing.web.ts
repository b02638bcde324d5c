/*
 * Importing it gives the whole page a focus ring, except text fields and main headings.
 */
import { colors } from '@/themes/colors';

const style = document.createElement('style');
style.textContent = `:focus-visible:not(input, textarea) { outline: 3px solid ${colors.core1Medium}; outline-offset: 2px }
h1:focus { outline: none !important }`;
document.head.append(style);
