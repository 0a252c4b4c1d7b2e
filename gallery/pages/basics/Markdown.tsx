/*
 * Shows collapsible text and rendered Markdown, in a dark scope whatever theme the page has. The
 * first two collapsible texts are given no open state, while the third takes it from this
 * component. One long description is then rendered twice, with the defaults on black and with
 * black text on white, so that both can be compared.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ExpandableText } from '@/ui/foundation/text/ExpandableText';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { VexoMarkdown } from '@/ui/foundation/text/VexoMarkdown';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';
import { pictures } from '../../pictures';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * One string gathers the syntax to be checked, from headings and lists to a table and a picture.
 * The javascript: link stands beside a mailto: and an https: link to show how the renderer treats
 * its scheme. It is a template literal because of the picture's address, so backticks meant for
 * Markdown are escaped.
 */
const description = `# All night long
Doors at **ten**, first set at *eleven*. Bring an ID and a friend; the cloakroom is ~~five~~ three dollars.

## What to know
- Cash and card at the bar
- No photos on the floor, and really no flash anywhere near the dancers
- Last entry at 2 AM

1. Show your code
2. Get your stamp

> Be good to each other.

Questions? [Write to us](mailto:hi@example.com) or see the [house rules](https://example.com). [This one](javascript:alert(1)) does nothing.

Wifi: \`warehouse\`

\`\`\`
password: afterhours
\`\`\`

| Room | Sound |
|---|---|
| Main | House |
| Attic | Ambient |

![The hall](${pictures.panorama})

---
See you there.`;

/**
 * Six repeats bring this to more than 300 characters, in contrast to the single short line of the
 * second specimen.
 */
const bio = `Warehouse parties since 2014. ${'We play records until somebody turns on the light. '.repeat(6)}`;

/**
 * The white section is still inside the dark ScopedTheme, so it passes its text colour explicitly;
 * the scope doesn't change with the background.
 */
export function Markdown() {
  const report = useReport();
  // Belongs to the third specimen alone: the underlined paragraph flips it, and both the text and
  // the paragraph's label follow.
  const [isExpanded, setExpanded] = useState(false);
  return (
    <ScopedTheme theme="dark">
      <View className="bg-black">
        <Specimen name="ExpandableText of a bio, 60 high">
          <ExpandableText
            collapsedHeight={60}
            onExpandableChange={(value) => report('canExpand', value)}
            onToggle={(value) => report('onToggle', value)}
          >
            <Paragraph variants="small">{bio}</Paragraph>
          </ExpandableText>
        </Specimen>
        <Specimen name="ExpandableText that fits">
          <ExpandableText>
            <Paragraph variants="small">One line is enough.</Paragraph>
          </ExpandableText>
        </Specimen>
        <Specimen name="ExpandableText opened by its caller, without a fade">
          <ExpandableText collapsedHeight={50} gradientOpacity={0} isExpanded={isExpanded}>
            <VexoMarkdown text={bio} fontSize={13} />
          </ExpandableText>
          <Paragraph variants={['small', 'underline']} onPress={() => setExpanded(!isExpanded)}>
            {isExpanded ? 'Show Less' : 'Show More'}
          </Paragraph>
        </Specimen>
        <Specimen name="VexoMarkdown">
          <VexoMarkdown text={description} />
        </Specimen>
      </View>
      <View className="bg-white">
        <Specimen name="Black on white, size 13">
          <VexoMarkdown text={description} textColor="#000000" fontSize={13} />
        </Specimen>
      </View>
    </ScopedTheme>
  );
}
