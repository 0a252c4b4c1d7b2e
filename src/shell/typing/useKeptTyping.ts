import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { type FieldValues, type Path, type UseFormReturn, useFormState } from 'react-hook-form';
import { saysTheSame } from '@/domain/objects';
import { identityOf } from '@/services/session/authStorage';
import { getSession } from '@/services/session/session';
import { dirtyValues } from './dirtyValues';

/** What was typed into a page's fields, and what is stored for them. */
type Typing = { typed: Record<string, unknown>; stored: Record<string, unknown> };

/** By person and page. */
const kept = new Map<string, Typing>();

/**
 * The organizer's pages go as soon as another tab is selected. What was typed on one comes back at its next visit, but
 * not over what has been stored since. Who leaves the page itself leaves the text, too.
 */
export function useKeptTyping(page: string, read: () => Typing, bringBack: (typed: Typing['typed']) => void) {
  const navigation = useNavigation();
  const readNow = useEffectEvent(read);
  const takeBack = useEffectEvent((place: string) => {
    const { typed, stored } = kept.get(place) ?? { typed: {}, stored: {} };
    kept.delete(place);
    const now = read().stored;
    const unsaved = Object.entries(typed).filter(([name]) => saysTheSame(stored[name], now[name]));
    if (unsaved.length > 0) bringBack(Object.fromEntries(unsaved));
  });

  useEffect(() => {
    const { auth } = getSession();
    const place = `${auth && identityOf(auth)} ${page}`;
    let tabs: Pick<typeof navigation, 'getState' | 'getParent'> | undefined = navigation;
    while (tabs && tabs.getState()?.type !== 'tab') tabs = tabs.getParent();
    const selected = () => tabs?.getState()?.index;
    const ownTab = selected();
    takeBack(place);
    return () => {
      if (selected() !== ownTab) kept.set(place, readNow());
    };
  }, [navigation, page]);
}

type DirtyFields<Values> = Partial<Record<keyof Values, unknown>>;

/** The same for the fields of a form. Where it keeps its first values after a save, `stored` tells the new ones. */
export function useKeptForm<Values extends FieldValues>(
  page: string,
  { control, getValues, setValue }: UseFormReturn<Values>,
  stored?: Values,
) {
  const { dirtyFields, defaultValues } = useFormState({ control });
  useKeptTyping(
    page,
    () => ({
      typed: stored ? getValues() : dirtyValues(getValues(), dirtyFields as DirtyFields<Values>),
      stored: { ...(stored ?? defaultValues) },
    }),
    (typed) => {
      for (const [name, text] of Object.entries(typed))
        setValue(name as Path<Values>, text as never, { shouldDirty: true, shouldValidate: true });
    },
  );
}
