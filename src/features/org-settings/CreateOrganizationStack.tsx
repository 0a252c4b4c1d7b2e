import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { CreateOrganizationContextProvider } from './create/CreateOrganizationContext';

const routes = ['index', 'select-country'];

/** A list of countries that is opened by its link, or reloaded, gets the form below it that takes the choice. */
export const unstable_settings = { anchor: 'index' };

export const CreateOrganizationStack = () => (
  <CreateOrganizationContextProvider>
    <StackNavigator routes={routes} />
  </CreateOrganizationContextProvider>
);
