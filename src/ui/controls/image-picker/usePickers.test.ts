import { renderHook } from '@testing-library/react-native';
import * as ImagePicker from 'expo-image-picker';
import { captureException } from '@/services/telemetry/sentry';
import { usePickers } from './usePickers';

jest.mock('expo-image-picker');
jest.mock('expo-document-picker', () => ({
  getDocumentAsync: async () => ({ assets: [{ uri: 'file:///a.pdf', name: 'a.pdf' }] }),
}));
jest.mock('@/platform/media/readFileAsBase64', () => ({ readFileAsBase64: async () => 'UERG' }));
jest.mock('@/services/telemetry/sentry', () => ({ captureException: jest.fn() }));

const permission = (status: string) => ({ status }) as ImagePicker.PermissionResponse;
const picked = (asset: Partial<ImagePicker.ImagePickerAsset> | null) =>
  ({ canceled: !asset, assets: asset && [asset] }) as ImagePicker.ImagePickerResult;

const { requestMediaLibraryPermissionsAsync: ask, launchImageLibraryAsync: launch } = jest.mocked(ImagePicker);
const onImageSelected = jest.fn();
const onFileSelected = jest.fn();
const onDone = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  ask.mockResolvedValue(permission('granted'));
});

const open = (settings: Partial<Parameters<typeof usePickers>[0]> = {}) =>
  renderHook(() =>
    usePickers({ options: {}, allowFileUpload: false, onImageSelected, onFileSelected, onDone, ...settings }),
  ).result.current;

test('a picture is handed over whole, and the sheet closes', async () => {
  const asset = { uri: 'file:///a.jpg', base64: 'SlBH', fileName: 'a.jpg' };
  launch.mockResolvedValue(picked(asset));
  await open().openLibrary();
  expect(onImageSelected).toHaveBeenCalledWith(asset);
  expect(onDone).toHaveBeenCalledTimes(1);
});

test('files and pictures come back in one form', async () => {
  launch.mockResolvedValue(picked({ uri: 'file:///a.jpg', base64: 'SlBH' }));
  await open({ allowFileUpload: true }).openLibrary();
  await open({ allowFileUpload: true }).openFiles();
  expect(onFileSelected.mock.calls.flat()).toEqual([
    { base64File: 'SlBH', fileUri: 'file:///a.jpg', fileName: 'a.jpg', isImage: true },
    { base64File: 'UERG', fileUri: 'file:///a.pdf', fileName: 'a.pdf', isImage: false },
  ]);
});

test('who has refused access to their library still picks a picture where none is asked for', async () => {
  ask.mockResolvedValue(permission('denied'));
  launch.mockResolvedValue(picked({ uri: 'file:///a.jpg' }));
  await open({ asksForLibrary: false }).openLibrary();
  expect(onImageSelected).toHaveBeenCalledTimes(1);
});

test.each([
  ['a refused permission', () => ask.mockResolvedValue(permission('denied')), 0],
  ['a cancelled choice', () => launch.mockResolvedValue(picked(null)), 0],
  ['a picture without content', () => launch.mockResolvedValue(picked({ uri: 'file:///a.jpg' })), 1],
  ['a picker that fails', () => launch.mockRejectedValue(new Error('No camera')), 1],
])('%s leaves the sheet open', async (_, prepare, reports) => {
  prepare();
  await open({ allowFileUpload: true }).openLibrary();
  expect(onFileSelected).not.toHaveBeenCalled();
  expect(onDone).not.toHaveBeenCalled();
  expect(captureException).toHaveBeenCalledTimes(reports);
});

test('a second press waits for nobody', async () => {
  launch.mockResolvedValue(picked({ uri: 'file:///a.jpg' }));
  const { openLibrary } = open();
  await Promise.all([openLibrary(), openLibrary()]);
  expect(launch).toHaveBeenCalledTimes(1);
});
