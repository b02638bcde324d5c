import type { TemplateProps } from '../Template';
import { MiniTable, MiniTableBlock, MiniTableLine } from '../table/MiniTable';

/** One entry for each field of a record, in the same order. */
export const getButtonTableList = (record?: Readonly<Record<string, string>> | null) =>
  Object.entries(record ?? {}).flatMap(([title, value]) =>
    value && typeof value === 'object' ? [] : { title, value: String(value ?? '') },
  );

/** A read-only table of titles and values. */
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
