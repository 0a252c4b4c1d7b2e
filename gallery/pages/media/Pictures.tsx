/*
 * Shows VexoImage loaded normally, as a blur hash only and with a failing address, then as a
 * background, then smart-cropped. The cropped part loops over the shared pictures, so adding an
 * entry there adds a specimen here. Load and error events go to the report.
 */
import { View } from 'react-native';
import { Row } from '@/ui/foundation/layout/stacks';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Header } from '@/ui/foundation/text/Header';
import { Text } from '@/ui/foundation/text/Text';
import { pictures } from '../../pictures';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * The box is 4:5, while the first image asks for a square 100 by 100 transform, so the two shapes
 * differ on purpose.
 */
const poster = { width: 100, height: 125, borderRadius: 8 };

export function Pictures() {
  const report = useReport();
  // The suffix added to the poster's address makes one that should not exist, which is what brings
  // up onError. In the cropped rows the three columns share the width equally; at 120 wide, a
  // width-to-height ratio of 0.8 gives a height of 150 and 1.6 gives 75. The third column passes
  // setToCover and no ratio.
  return (
    <>
      <Specimen name="width and height 100 · blur hash only · a picture that is not there">
        <Row wrap>
          <VexoImage
            source={{ uri: pictures.poster }}
            transformOptions={{ width: 100, height: 100 }}
            style={poster}
            alt="Poster"
            onLoad={(event) => report('onLoad', event.source.url)}
          />
          <VexoImage source={{ uri: pictures.poster }} useBlurHashOnly style={poster} />
          <VexoImage source={{ uri: `${pictures.poster}.none` }} onError={() => report('onError')} style={poster} />
        </Row>
      </Specimen>
      <Specimen name="VexoImage.Background">
        <VexoImage.Background
          source={{ uri: pictures.panorama }}
          style={{ height: 160, justifyContent: 'flex-end', padding: 16, borderRadius: 12, overflow: 'hidden' }}
        >
          <Header variants={['h3', 'shadow']}>Over the picture</Header>
        </VexoImage.Background>
      </Specimen>
      {Object.entries(pictures).map(([name, uri]) => (
        <Specimen key={name} name={`VexoImage.SmartCropped: ${name}`}>
          <Row>
            {[0.8, 1.6].map((aspectRatio) => (
              <View key={aspectRatio} className="flex-1">
                <VexoImage.SmartCropped
                  source={{ uri }}
                  aspectRatio={aspectRatio}
                  containerStyle={{ borderRadius: 8 }}
                />
              </View>
            ))}
            <View className="flex-1 gap-1">
              <VexoImage.SmartCropped source={{ uri }} setToCover containerStyle={{ borderRadius: 8 }} />
              <Text variant="xsmall">setToCover</Text>
            </View>
          </Row>
        </Specimen>
      ))}
    </>
  );
}
