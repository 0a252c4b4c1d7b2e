import { getCurrencySymbol, safeLocaleString, useLocale } from '@/shell/text/money';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import type { MultiSessionCrossSection } from './useGetMultiSessionSectionalData';

function write({ type, value, currency }: MultiSessionCrossSection['mainValue'], locale: string) {
  if (type === 'percentage') return `${value}%`;
  return (type === 'currency' ? getCurrencySymbol(currency) : '') + safeLocaleString(value, locale);
}

/** One figure of a series. */
export function MultiSessionAnalyticsCrossSection({ crossSection }: { crossSection: MultiSessionCrossSection }) {
  const { title, mainValue, label } = crossSection;
  const locale = useLocale();
  return (
    <>
      <Paragraph variants={['grey', 'medium']}>{title}</Paragraph>
      <Header variants={['h2']}>{write(mainValue, locale)}</Header>
      {!!label && <Paragraph variants={['xs', 'grey']}>{label}</Paragraph>}
    </>
  );
}
