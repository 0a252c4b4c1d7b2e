import { StackNavigator } from '@/shell/navigation/StackNavigator';

const routes = ['index', 'changeName', 'changeUsername', 'changeBio'];

/** A screen that is opened by its link gets the profile below it, so that Back leads there. */
export const unstable_settings = { anchor: 'index' };

export const EditProfileStack = () => <StackNavigator routes={routes} />;
