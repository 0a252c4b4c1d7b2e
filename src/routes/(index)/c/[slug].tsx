export { EventPlaylistPage as default } from '@/features/home/EventPlaylistPage';
