export { DebugSettings as default } from '@/features/debug/DebugSettings';
