export { DashboardPage as default } from '@/features/referrals/DashboardPage';
