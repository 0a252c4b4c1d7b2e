export { SpotifyTasteRoute as default } from '@/features/home/discoverPages';
