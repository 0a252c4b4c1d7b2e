/** The faces of the interface. `tools/faces.py` cuts them from open families. */
export const kitFaces: Record<string, number> = {
  'NHGText-Roman': require('../../../../assets/fonts/Text-Roman.ttf'),
  'NHGText-Italic': require('../../../../assets/fonts/Text-Italic.ttf'),
  'NHGText-Medium': require('../../../../assets/fonts/Text-Medium.ttf'),
  'NHGText-MediumItalic': require('../../../../assets/fonts/Text-MediumItalic.ttf'),
  'NHGText-Bold': require('../../../../assets/fonts/Text-Bold.ttf'),
  'NHGText-BoldItalic': require('../../../../assets/fonts/Text-BoldItalic.ttf'),
  'NHGDisplay-Roman': require('../../../../assets/fonts/Display-Roman.ttf'),
  'NHGDisplay-Light': require('../../../../assets/fonts/Display-Light.ttf'),
  'NHGDisplay-Medium': require('../../../../assets/fonts/Display-Medium.ttf'),
  'NHGDisplay-Bold': require('../../../../assets/fonts/Display-Bold.ttf'),
  'NHGDisplay-Black': require('../../../../assets/fonts/Display-Black.ttf'),
  'IBMPlexMono-Regular': require('@expo-google-fonts/ibm-plex-mono/400Regular/IBMPlexMono_400Regular.ttf'),
};
