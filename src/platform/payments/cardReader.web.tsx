import { createContext, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import type { CardReader, CardReaderProviderProps, ReaderListeners } from './cardReaderTypes';
import { createStandInReader, type StandInReader } from './standInReader.web';

const ReaderContext = createContext<StandInReader | null>(null);

export function CardReaderProvider({ fetchConnectionToken, children }: CardReaderProviderProps) {
  const [reader] = useState(() => createStandInReader(fetchConnectionToken));
  return <ReaderContext value={reader}>{children}</ReaderContext>;
}

export function useCardReader(listeners?: ReaderListeners): CardReader {
  const reader = useContext(ReaderContext);
  if (!reader) throw new Error('useCardReader needs a CardReaderProvider above it');
  useEffect(() => listeners && reader.listen(listeners), [reader, listeners]);
  return useSyncExternalStore(reader.subscribe, reader.current);
}
