const ADDRESS = /(^|[\s(>])(https?:\/\/(?:(?!&nbsp;)[^\s<>"])*[^\s<>".,;:!?)])(?![^<]*<\/a)/gi;

/** Turns plain web addresses in markup into links. */
export const withLinks = (markup: string) => markup.replace(ADDRESS, '$1<a href="$2">$2</a>');
