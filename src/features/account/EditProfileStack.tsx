import { StackNavigator } from '@/shell/navigation/StackNavigator';

const routes = ['index', 'changeName', 'changeUsername', 'changeBio'];

/** A screen that is opened by its link lies on the profile too. */
export const unstable_settings = { anchor: 'index' };

export const EditProfileStack = () => <StackNavigator routes={routes} />;
