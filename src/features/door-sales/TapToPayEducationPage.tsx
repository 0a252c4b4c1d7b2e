import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Page } from '@/shell/page/Page';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { TapToPayEducation } from './tutorial/TapToPayEducation';
import { tutorialSteps } from './tutorial/tutorialSteps';

/** Explains selling at the door in four pictures. */
export function TapToPayEducationPage() {
  const { safeGoBack } = useSafeGoBack();
  const [index, setIndex] = useState(0);
  return (
    <Page
      headerTitle="In-Person Payments Tutorial"
      headerTransparent
      rightIcon={<Paragraph variants={['small', 'bold']}>{`${index + 1}/${tutorialSteps.length}`}</Paragraph>}
    >
      <PageScrollView contentContainerStyle={styles.content}>
        <TapToPayEducation items={tutorialSteps} walkThroughItemChanged={setIndex} walkThroughExit={safeGoBack} />
      </PageScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
