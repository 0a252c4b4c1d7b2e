import { createContext, type PropsWithChildren, useContext } from 'react';
import { type UseFormReturn, useForm, useWatch } from 'react-hook-form';
import type { CountryCode } from '@/domain/countries';
import { getOrganizersCountry } from '@/platform/device/locale';

type NewOrganization = { name: string; country?: CountryCode; avi: string };

type Value = NewOrganization & {
  form: UseFormReturn<NewOrganization>;
  onChangeCountry: (country: CountryCode) => void;
  onChangeImage: (url: string) => void;
};

const CreateOrganizationContext = createContext<Value | undefined>(undefined);

/** One form for the page and for its list of countries. */
export function CreateOrganizationContextProvider({ children }: PropsWithChildren) {
  const form = useForm<NewOrganization>({ defaultValues: { name: '', country: getOrganizersCountry(), avi: '' } });
  const [name, country, avi] = useWatch({ control: form.control, name: ['name', 'country', 'avi'] });

  const value: Value = {
    form,
    name,
    country,
    avi,
    onChangeCountry: (code) => form.setValue('country', code),
    onChangeImage: (url) => form.setValue('avi', url),
  };
  return <CreateOrganizationContext value={value}>{children}</CreateOrganizationContext>;
}

export function useCreateOrganizationContext() {
  const value = useContext(CreateOrganizationContext);
  if (!value) throw new Error('CreateOrganizationContext must be provided');
  return value;
}
