export { ChangeAccountName as default } from '@/features/account/ChangeAccountName';
