/** The roles that an account can hold in an organization, with their display texts. */
export const VEXO_ROLE_KEYS = {
  vexoadmin: 'Vexo Admin',
  admin: 'Admin',
  doorman: 'Doorperson',
  owner: 'Owner',
  attendee: 'Attendee',
  host: 'Host',
} as const;
export type VexoRoleKey = keyof typeof VEXO_ROLE_KEYS;

export function getRoleDisplayText(role?: string | null): string {
  if (!role) return '';
  return Object.hasOwn(VEXO_ROLE_KEYS, role) ? VEXO_ROLE_KEYS[role as VexoRoleKey] : role;
}
