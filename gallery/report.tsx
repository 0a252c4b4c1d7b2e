import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';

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
      <ScrollView testID="report" style={{ maxHeight: 84, backgroundColor: '#222', padding: 6 }}>
        {lines.map((line) => (
          <Text key={line} style={{ color: '#8f8', fontSize: 11 }}>
            {line}
          </Text>
        ))}
      </ScrollView>
    </ReportContext>
  );
}
