import { usePathname } from 'expo-router';
import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Text } from '@/ui/foundation/text/Text';

const ReportContext = createContext<(what: string, ...values: unknown[]) => void>(() => {});
const LinesContext = createContext<string[]>([]);

/** Gives `report(name, ...values)`: what a control calls back with, shown in the panel at the bottom. */
export const useReport = () => useContext(ReportContext);

/** Stands outside the sheets' host, so that controls in sheets report too. */
export function ReportProvider({ children }: PropsWithChildren) {
  const page = usePathname();
  const [reports, setReports] = useState<{ page: string; text: string }[]>([]);
  const report = (what: string, ...values: unknown[]) =>
    setReports((old) => [...old, { page, text: [what, ...values.map((value) => JSON.stringify(value))].join(' ') }]);
  const lines = reports.filter((one) => one.page === page).map(({ text }, index) => `${index + 1} ${text}`);
  return (
    <ReportContext value={report}>
      <LinesContext value={lines}>{children}</LinesContext>
    </ReportContext>
  );
}

/** The reports of this page, the latest first. */
export function ReportPanel() {
  const lines = useContext(LinesContext);
  return (
    <View testID="report" className="max-h-24 bg-neutral-900">
      {lines.length > 0 && (
        <ScrollView contentContainerClassName="px-3 py-2">
          {[...lines].reverse().map((line) => (
            <Text key={line} variant="code" className="bg-transparent text-neutral-300 text-xs">
              {line}
            </Text>
          ))}
        </ScrollView>
      )}
    </View>
  );
}
