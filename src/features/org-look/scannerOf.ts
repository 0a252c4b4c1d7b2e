export type DoorSales = {
  groupId: string;
  eventId?: string;
  sellAtTheDoorAvailable: boolean;
  validationData: { failureMessage?: string };
};

/** The scanner of an event, told whether it may sell tickets too, or why not. */
export const scannerOf = ({ groupId, eventId = '', sellAtTheDoorAvailable, validationData }: DoorSales) => ({
  groupId,
  eventId,
  sellAtTheDoorEnabled: sellAtTheDoorAvailable,
  sellAtTheDoorDisableMessage: validationData.failureMessage,
});
