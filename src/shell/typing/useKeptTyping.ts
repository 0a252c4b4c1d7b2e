import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { type FieldValues, type Path, type UseFormReturn, useFormState } from 'react-hook-form';
import { saysTheSame } from '@/domain/objects';
import { getErrorCode } from '@/services/api/errors';
import { identityOf } from '@/services/session/authStorage';
import { getSession } from '@/services/session/session';
import { dirtyValues } from './dirtyValues';

/** What was typed into a page's fields, and what is stored for them. */
type Typing = { typed: Record<string, unknown>; stored: Record<string, unknown> };

/** By person and page. */
const kept = new Map<string, Typing>();

function placeOf(page: string) {
  const { auth } = getSession();
  return `${auth && identityOf(auth)} ${page}`;
}

/**
 * The organizer's pages go as soon as another tab is selected. What was typed on one comes back at its next visit, but
 * not over what has been stored since. Who leaves the page itself leaves the text, too, unless its save gets no answer:
 * hand each save to the function that this returns.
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
    const place = placeOf(page);
    let tabs: Pick<typeof navigation, 'getState' | 'getParent'> | undefined = navigation;
    while (tabs && tabs.getState()?.type !== 'tab') tabs = tabs.getParent();
    const selected = () => tabs?.getState()?.index;
    const ownTab = selected();
    takeBack(place);
    return () => {
      const typing = readNow();
      if (selected() !== ownTab && Object.keys(typing.typed).length > 0) kept.set(place, typing);
    };
  }, [navigation, page]);

  /** A page that closes at once may still be there when its save fails. One that stays open tells by `isOpen`. */
  return function keepIfLost(save: Promise<unknown>, isOpen = () => false) {
    const [place, typing] = [placeOf(page), read()];
    save.catch((error) => {
      const isLost = [undefined, 'INTERNAL_SERVER_ERROR'].includes(getErrorCode(error));
      if (isLost && !isOpen()) kept.set(place, typing);
    });
  };
}

type DirtyFields<Values> = Partial<Record<keyof Values, unknown>>;

/** The same for the fields of a form. */
export function useKeptForm<Values extends FieldValues>(
  page: string,
  { control, getValues, setValue }: UseFormReturn<Values>,
) {
  const { dirtyFields, defaultValues } = useFormState({ control });
  return useKeptTyping(
    page,
    () => ({
      typed: dirtyValues(getValues(), dirtyFields as DirtyFields<Values>),
      stored: { ...defaultValues },
    }),
    (typed) => {
      for (const [name, text] of Object.entries(typed))
        setValue(name as Path<Values>, text as never, { shouldDirty: true, shouldValidate: true });
    },
  );
}
