export { CreateEvent as default } from '@/features/event-editor/CreateEvent';
