import { zodResolver } from '@hookform/resolvers/zod';
import { useQuery } from '@tanstack/react-query';
import { CircleCheck, CircleX } from 'lucide-react-native';
import { useEffect } from 'react';
import { useFormState, useWatch } from 'react-hook-form';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { groupIdentitySchema } from '@/domain/groups/settings';
import { getWebOrigins } from '@/domain/origins';
import { isRefusal } from '@/services/api/errors';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { getGroupProfileUrl } from '@/shell/navigation/profileUrls';
import { useDebounce } from '@/shell/typing/useDebounce';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import { EditableGroup, type Group } from './kit/EditableGroup';
import { Note, SettingsFormPage } from './kit/SettingsFormPage';
import { useSettingsForm } from './kit/useSettingsForm';

const LABEL_WIDTH = normalize(88);

/** The organization's name, and the address of its profile. */
export const OrgName = () => <EditableGroup>{(group) => <NameForm group={group} />}</EditableGroup>;

function NameForm({ group }: { group: Group }) {
  const { form, save } = useSettingsForm({
    groupId: group._id,
    resolver: zodResolver(groupIdentitySchema),
    values: { name: group.name, url: group.url },
  });
  const { control } = form;
  const formState = useFormState({ control });
  const [name, typedUrl] = useWatch({ control, name: ['name', 'url'] });
  // React Hook Form calls a form invalid until it has checked it, so the schema is asked here.
  const read = groupIdentitySchema.safeParse({ name, url: typedUrl }).data;
  const isValid = !!read;
  const url = read?.url ?? typedUrl;
  const isUnique = useUrlStatus({ groupId: group._id, url, isValid });

  const address = getWebOrigins().production + getGroupProfileUrl({ url });
  const verdict = isUnique === false ? 'That URL is taken' : address;
  const field = { control, formState, width: LABEL_WIDTH, labelVariants: 'small' } as const;

  return (
    <SettingsFormPage title="Settings" canSubmit={formState.isDirty && isValid && !!isUnique} onSubmit={save}>
      <LabeledInput {...field} name="name" label="Name" placeholder="Midnight Social Club" autoCapitalize="words" />
      <View style={styles.url}>
        <View style={styles.field}>
          <LabeledInput
            {...field}
            name="url"
            label="Profile URL"
            placeholder="midnight-social-club"
            subLabel={isValid ? verdict : 'Please enter a valid URL'}
            autoCapitalize="none"
            autoCorrect={false}
            keyboardType="ascii-capable"
          />
        </View>
        <UrlStatusSymbol isGroupUrlUnique={isUnique} />
      </View>
      <Note text="Your organization name can be changed once every 14 days. You can revert back to your previous name at any time." />
      <Note text="Changing your Profile URL will break your existing profile link." />
    </SettingsFormPage>
  );
}

const TYPING_PAUSE_MS = 1000;
const ASK_AGAIN_MS = 5000;

type Question = RouterInputs['groups']['checkGroupUrlIsUnique'];

const useCheckIfGroupUrlIsUnique = (input: Question, options?: QueryChoices) =>
  useQuery(trpc.groups.checkGroupUrlIsUnique.queryOptions(input, options));

/** Whether the address is free; undefined until the server has answered for this very one. */
function useUrlStatus({ isValid, ...question }: Question & { isValid: boolean }) {
  const { data, error, refetch } = useCheckIfGroupUrlIsUnique(question, { enabled: false, refetchOnMount: false });

  useDebounce(TYPING_PAUSE_MS, () => isValid && refetch(), [question.url, isValid]);

  useEffect(() => {
    if (!isValid || !error || isRefusal(error)) return;
    const timer = setTimeout(() => refetch(), ASK_AGAIN_MS);
    return () => clearTimeout(timer);
  }, [isValid, error, refetch]);

  return question.url !== '' && data?.isUnique;
}

const SYMBOL_SIZE = 20;

function UrlStatusSymbol({ isGroupUrlUnique }: { isGroupUrlUnique: boolean | undefined }) {
  if (isGroupUrlUnique === undefined) {
    return <ActivityIndicator aria-label="Checking the URL" size="small" color={Colors.grey} />;
  }
  return (
    <View accessible role="img" aria-label={isGroupUrlUnique ? 'URL available' : 'URL not available'}>
      {isGroupUrlUnique ? (
        <CircleCheck size={SYMBOL_SIZE} color={Colors.green} />
      ) : (
        <CircleX size={SYMBOL_SIZE} color={Colors.red} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  url: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.XS },
  field: { flex: 1 },
});
