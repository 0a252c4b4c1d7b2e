export { SelectCountry as default } from '@/features/org-settings/SelectCountry';
