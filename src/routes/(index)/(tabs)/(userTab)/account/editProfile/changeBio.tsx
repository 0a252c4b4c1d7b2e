export { ChangeAccountBio as default } from '@/features/account/ChangeAccountBio';
