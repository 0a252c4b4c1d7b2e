export function OrganizerTOSModal() {
  return null;
}
