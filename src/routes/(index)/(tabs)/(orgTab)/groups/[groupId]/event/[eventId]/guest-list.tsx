export { GuestList as default } from '@/features/org-event/GuestList';
