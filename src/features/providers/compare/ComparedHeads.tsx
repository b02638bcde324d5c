import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { SSProviderImageCard } from '@/care/provider/SSProviderImageCard';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { CompareRow } from './CompareRow';
import type { Column } from './useComparison';

interface ComparedHeadsProps {
  columns: readonly Column[];
  onOpen: (column: Column) => void;
  onRemove: (column: Column) => void;
}

/** The name of the provider above each column. */
export function ComparedHeads({ columns, onOpen, onRemove }: ComparedHeadsProps) {
  const { takeOut } = useTexts('providerSearch');
  return (
    <CompareRow columns={columns} isInCard={false}>
      {column => {
        const { provider } = column;
        return (
          <>
            <View style={styles.top}>
              <SSProviderImageCard provider={provider} size={32} />
              <IconButton
                icon={X}
                label={`${takeOut}, ${provider.displayName}`}
                onPress={() => onRemove(column)}
              />
            </View>
            <AppButton
              kind="smallLink"
              startsLeft
              title={provider.displayName ?? ''}
              onPress={() => onOpen(column)}
              style={styles.name}
            />
          </>
        );
      }}
    </CompareRow>
  );
}

/** The same on one line, for low windows. */
export const ComparedNames = ({ columns }: Pick<ComparedHeadsProps, 'columns'>) => (
  <CompareRow columns={columns} isInCard={false}>
    {({ provider }) => (
      <AppText variant="smallBold" numberOfLines={1}>
        {provider.displayName}
      </AppText>
    )}
  </CompareRow>
);

const styles = StyleSheet.create({
  top: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  name: { alignSelf: 'flex-start' },
});
