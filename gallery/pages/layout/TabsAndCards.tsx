/*
 * Shows Tabs in both variants and with a disabled chosen tab, then Card with all its parts and as
 * a bare round frame. Sample holds the selected tab itself, so the two variants move independently
 * of each other.
 */
import { useState } from 'react';
import { Card, CardContent, CardDescription, CardFooter, CardHeader, CardTitle } from '@/ui/foundation/layout/Card';
import { Tabs, TabsContent, TabsList, TabsTrigger } from '@/ui/foundation/layout/Tabs';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

function Sample({ variant }: { variant: 'default' | 'ghost' }) {
  const report = useReport();
  const [tab, setTab] = useState('follow');
  // Tabs is controlled through value, so the choice has to be stored here; with the report alone
  // the selection would not move.
  const choose = (value: string) => {
    report('onValueChange', value);
    setTab(value);
  };
  // The values of the triggers and contents must match for a panel to appear. The trigger for
  // closed is disabled and has no panel behind it.
  return (
    <Tabs variant={variant} value={tab} onValueChange={choose}>
      <TabsList>
        {['follow', 'invite', 'closed'].map((value) => (
          <TabsTrigger key={value} value={value} disabled={value === 'closed'}>
            <Text>{value}</Text>
          </TabsTrigger>
        ))}
      </TabsList>
      <TabsContent value="follow">
        <Text>People to follow</Text>
      </TabsContent>
      <TabsContent value="invite">
        <Text>People to invite</Text>
      </TabsContent>
    </Tabs>
  );
}

/**
 * The tabs with a disabled choice have a fixed value and an empty handler, so Chosen stays
 * selected even when Other is pressed. That keeps the combination of chosen and disabled in view.
 * The round frame uses Card without its inner parts and relies on its own classes to drop the
 * border and the vertical padding, so that the text is centred in the circle.
 */
export const TabsAndCards = () => (
  <>
    <Specimen name="Tabs">
      <Sample variant="default" />
    </Specimen>
    <Specimen name="Tabs, ghost">
      <Sample variant="ghost" />
    </Specimen>
    <Specimen name="Tabs, the chosen one disabled">
      <Tabs value="a" onValueChange={() => {}}>
        <TabsList>
          <TabsTrigger value="a" disabled>
            <Text>Chosen</Text>
          </TabsTrigger>
          <TabsTrigger value="b">
            <Text>Other</Text>
          </TabsTrigger>
        </TabsList>
      </Tabs>
    </Specimen>
    <Specimen name="Card">
      <Card>
        <CardHeader>
          <CardTitle>Warehouse, until late</CardTitle>
          <CardDescription>Doors open at ten. Bring the code and somebody who can dance.</CardDescription>
        </CardHeader>
        <CardContent>
          <Text>Its text takes the card's own colour.</Text>
        </CardContent>
        <CardFooter className="gap-2">
          <Button size="sm">
            <Text>Get tickets</Text>
          </Button>
          <Button size="sm" variant="ghost">
            <Text>Later</Text>
          </Button>
        </CardFooter>
      </Card>
    </Specimen>
    <Specimen name="Card as a round frame">
      <Card className="size-24 items-center justify-center rounded-full border-0 py-0">
        <Text>Face</Text>
      </Card>
    </Specimen>
  </>
);
