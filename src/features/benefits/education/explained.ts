/** The lines of a text such as "By mail | Delivery is free." */
export const explained = (lines: string) =>
  lines
    .split('\n')
    .filter(Boolean)
    .map(line => {
      const [title = '', text = ''] = line.split('|').map(part => part.trim());
      return { title, text };
    });
