const ADDRESS = /(^|[\s(>])(https?:\/\/(?:(?!&nbsp;)[^\s<>"])*[^\s<>".,;:!?)])(?![^<]*<\/a)/gi;

/** Markup in which the addresses of pages can be pressed, also where nobody has marked them up. */
export const withLinks = (markup: string) => markup.replace(ADDRESS, '$1<a href="$2">$2</a>');
