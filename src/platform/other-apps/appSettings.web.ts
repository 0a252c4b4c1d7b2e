import { alert } from '../dialogs/alert.web';

/** No page may open the browser's settings. */
export const openAppSettings = async (permission: string) =>
  alert(
    `Allow your ${permission.toLowerCase()}`,
    `Press the icon beside the address of this page, and turn on "${permission}".`,
  );
