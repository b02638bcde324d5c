import type { TemplateProps } from '../Template';
import { MiniTable, MiniTableBlock, MiniTableLine } from '../table/MiniTable';

/** One entry for each field of a record, in its order. */
export const getButtonTableList = (record?: Readonly<Record<string, string>> | null) =>
  Object.entries(record ?? {}).flatMap(([title, value]) =>
    value && typeof value === 'object' ? [] : { title, value: String(value ?? '') },
  );

/** Titles and their values, to be read. */
export default function ButtonTable({ message }: TemplateProps<'buttonTable'>) {
  return (
    <MiniTable title={message.templateTitle}>
      {getButtonTableList(message.metaInfo).map(({ title, value }) => (
        <MiniTableBlock key={title}>
          <MiniTableLine title={title} value={value} />
        </MiniTableBlock>
      ))}
    </MiniTable>
  );
}
