export { CreateEventIntroPage as default } from '@/features/event-editor/CreateEventIntroPage';
