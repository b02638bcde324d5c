/** The lines of a text such as "By mail | Delivery is free. | Order by mail", whose last part leads somewhere. */
export const explained = (lines: string) =>
  lines
    .split('\n')
    .filter(Boolean)
    .map(line => {
      const [title = '', text = '', link = ''] = line.split('|').map(part => part.trim());
      return { title, text, link };
    });
