import { words } from '../words';

export const healthProducts = words(
  'Over-the-counter products, such as vitamins and bandages',
  'Productos de venta libre, como vitaminas y vendas',
);

/** The allowance of plans for special needs. `name` is the plan's owner, if somebody else reads this. */
export const allowance = (name?: string) =>
  words(
    `${name ? `${name} has` : 'You have'} <b>$75 every three months</b> for health products such as vitamins and bandages.`,
    `${name ? `${name} tiene` : 'Tiene'} <b>$75 cada tres meses</b> para productos de salud como vitaminas y vendas.`,
  );
