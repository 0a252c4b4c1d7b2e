import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useState } from 'react';
import { type FieldError, useForm, useFormState } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { z } from 'zod';
import type { GroupLink } from '@/domain/groups/customLinks';
import { webAddressSchema } from '@/domain/links/webAddresses';
import { useUpdateGroupCustomLinkSearchParams } from '@/shell/navigation/params/organizer';
import { useIsMounted } from '@/shell/page/useIsMounted';
import { useKeptForm } from '@/shell/typing/useKeptTyping';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { DefaultErrorComponent } from '@/ui/controls/labeled-input/DefaultErrorComponent';
import { LegacyInput } from '@/ui/foundation/forms/LegacyInput';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Header } from '@/ui/foundation/text/Header';
import { EditableGroup, type Group } from './kit/EditableGroup';
import { SettingsFormPage } from './kit/SettingsFormPage';
import { useUpdateGroupCustomLinks } from './links/useUpdateGroupCustomLinks';

const linkSchema = z.object({
  title: z.string().trim().min(1, 'Title is required'),
  url: z.string().min(1, 'URL is required').pipe(webAddressSchema()),
});

/** Edits the link that the address names, or adds one. */
export function UpdateCustomLink() {
  const { linkIndex = -1 } = useUpdateGroupCustomLinkSearchParams();
  return <EditableGroup>{(group) => <LinkForm group={group} index={linkIndex} />}</EditableGroup>;
}

function LinkForm({ group: { _id: groupId, links }, index }: { group: Group; index: number }) {
  // The link is read once: another one may move into its place while the page is open.
  const [edited] = useState<GroupLink | undefined>(links[index]);
  const form = useForm({
    resolver: zodResolver(linkSchema),
    mode: 'onChange',
    defaultValues: { title: '', url: '', ...edited },
  });
  const { control, handleSubmit, reset, trigger } = form;
  const keepIfLost = useKeptForm(`link ${edited ? index : 'new'} of ${groupId}`, form);
  const isOpen = useIsMounted();
  const { isDirty, isValid, errors, defaultValues } = useFormState({ control });
  // Only fields that were typed into tell of their errors, and an old link may break newer rules.
  useEffect(() => {
    if (edited) void trigger();
  }, [edited, trigger]);
  const { showToast } = useToast();
  const { safeGoBack } = useSafeGoBack();

  const { mutateAsync } = useUpdateGroupCustomLinks({
    onSuccess: () => showToast({ type: 'success', title: 'Custom link updated' }),
    onError(_, { update }) {
      if (update.action === 'update') reset(update.was, { keepValues: true });
    },
  });

  const submit = handleSubmit((link) => {
    Keyboard.dismiss();
    if (edited) {
      const was = defaultValues as GroupLink;
      keepIfLost(mutateAsync({ groupId, update: { action: 'update', index, was, ...link } }), isOpen);
    } else {
      keepIfLost(mutateAsync({ groupId, update: { action: 'create', ...link } }));
      safeGoBack();
    }
    // From here on only what differs from this link is a change.
    reset(link);
  });

  const title = edited ? 'Edit Link' : 'Add Link';
  const field = { control, wrapperVariants: ['underlined'] } as const;

  return (
    <SettingsFormPage
      title={title}
      submitText={edited ? 'Save' : 'Done'}
      canSubmit={isDirty && isValid}
      onSubmit={submit}
    >
      <Header role="heading" variants={['h3']}>
        {title}
      </Header>
      <LegacyInput {...field} name="title" aria-label="Title" placeholder="Title" />
      <ErrorText error={errors.title} />
      <LegacyInput
        {...field}
        name="url"
        aria-label="URL"
        placeholder="URL"
        keyboardType="ascii-capable"
        autoCorrect={false}
        autoCapitalize="none"
      />
      <ErrorText error={errors.url} />
    </SettingsFormPage>
  );
}

const ErrorText = ({ error }: { error?: FieldError }) =>
  error && <DefaultErrorComponent errorMessage={error.message} />;
