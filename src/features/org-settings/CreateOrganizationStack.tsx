import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { CreateOrganizationContextProvider } from './create/CreateOrganizationContext';

const routes = ['index', 'select-country'];

export const CreateOrganizationStack = () => (
  <CreateOrganizationContextProvider>
    <StackNavigator routes={routes} />
  </CreateOrganizationContextProvider>
);
