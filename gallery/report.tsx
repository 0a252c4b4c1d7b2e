import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Text } from '@/ui/foundation/text/Text';

const ReportContext = createContext<(what: string, ...values: unknown[]) => void>(() => {});

/** Gives `report(name, ...values)`: what a control calls back with, shown in the panel at the bottom. */
export const useReport = () => useContext(ReportContext);

export function ReportPanel({ children }: PropsWithChildren) {
  const [lines, setLines] = useState<string[]>([]);
  const report = (what: string, ...values: unknown[]) =>
    setLines((old) => [`${old.length + 1} ${what} ${values.map((value) => JSON.stringify(value)).join(' ')}`, ...old]);
  return (
    <ReportContext value={report}>
      <View style={{ flex: 1 }}>{children}</View>
      <View testID="report" className="max-h-24 bg-neutral-900">
        {lines.length > 0 && (
          <ScrollView contentContainerClassName="px-3 py-2">
            {lines.map((line) => (
              <Text key={line} variant="code" className="bg-transparent text-neutral-300 text-xs">
                {line}
              </Text>
            ))}
          </ScrollView>
        )}
      </View>
    </ReportContext>
  );
}
