export { ChangeAccountUsername as default } from '@/features/account/ChangeAccountUsername';
