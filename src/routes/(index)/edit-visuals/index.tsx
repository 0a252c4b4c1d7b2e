export { EditEventVisualsPage as default } from '@/features/event-editor/EditEventVisualsPage';
