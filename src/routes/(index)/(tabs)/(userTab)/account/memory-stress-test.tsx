export { MemoryStressTest as default } from '@/features/debug/MemoryStressTest';
